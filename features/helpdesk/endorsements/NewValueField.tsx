/*
 * Renders the control for one detail's new value and reports each entry through onChange as a text
 * to show and a value to send. The data type in the endorsement's details selects a date box, a
 * text box or, for a list type, one of three ways to pick. Until the details have come the data
 * type is undefined and the text box serves. No state is kept here: the shown text is read from
 * the endorsement's values, so the owner has to pass each change back in.
 */
import type { ReactElement } from 'react';

import { DateBox } from '../../../components/kit/DateBox';
import { TextBox } from '../../../components/kit/TextBox';
import { TextViewer } from '../../../components/kit/TextViewer';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { LIST_CODES } from '../../../services/lists/codes';
import { calculateDate, readDay } from '../../../utils/dates';
import { navigate } from '../../../utils/navigation';
import { type Endorsement, EndorsementDataType, type NewValue, typed, WITHOUT_VALUE } from './endorsement';
import { VehicleChoice } from './VehicleChoice';

type Bounds = { min?: Date; max?: Date };

/**
 * Keyed by sub-category. These are functions so that the limits are worked out when the box is
 * drawn, not once when the module loads. A sub-category without an entry spreads undefined, which
 * adds no limits.
 */
const bounds: Record<string, (() => Bounds) | undefined> = {
  'Date of Birth': () => ({
    min: new Date(new Date().getFullYear() - 70, 0, 1),
    max: calculateDate('-18y'),
  }),
  'Previous Policy End date': () => ({ min: calculateDate('-1y'), max: calculateDate('+3y') }),
  'Policy Start Date': () => ({ min: calculateDate('-15y'), max: calculateDate('+90D') }),
  'Policy End date': () => ({ min: calculateDate('-15y'), max: calculateDate('+15y') }),
};

/** From the year before the present one to its end. */
const yearBounds = (present: string): Bounds =>
  /^\d{4}$/.test(present)
    ? { min: new Date(Number(present) - 1, 0, 1), max: new Date(Number(present), 11, 31) }
    : {};

/** No list has this code: the picker then stays empty. */
const NO_LIST = -1;
const pickers: Record<string, number | undefined> = {
  'Correction in RTO Details': LIST_CODES.RTO,
  'Correction in Financier': LIST_CODES.FINANCIER,
  'Correction in NCB': LIST_CODES.NCB_ENDORSEMENT,
};

const common = { header: 'New Value', placeholder: 'New details updation' };

type Props = { endorsement: Endorsement; onChange: (value?: NewValue) => void };

/** Asks for the new value of a single detail, in the way that suits its kind of data. */
export function NewValueField({ endorsement, onChange }: Props): ReactElement {
  const { subCategory, values, details } = endorsement;
  const shown = values[subCategory]?.shown ?? '';
  const present = details?.present[subCategory] ?? '';
  const dataType = details?.dataType;

  if (dataType === EndorsementDataType.DATE)
    return (
      <DateBox
        {...common}
        {...bounds[subCategory]?.()}
        value={shown}
        onChange={(day) => onChange(typed(readDay(day)!.format('YYYY-MM-DD')))}
      />
    );
  // An unknown data type lands here too. The box is locked without a sub-category, and for a text
  // detail in WITHOUT_VALUE, whose value begin() has already set to "N/A".
  if (dataType !== EndorsementDataType.SELECT)
    return (
      <TextBox
        {...common}
        maxLength={500}
        isEdit={
          !!subCategory && !(dataType === EndorsementDataType.STRING && WITHOUT_VALUE.includes(subCategory))
        }
        value={shown}
        onChangeText={(text) => onChange(typed(text))}
      />
    );
  if (subCategory === 'Change Make-Model-Variant') return <VehicleChoice onChange={onChange} />;
  // Only the year goes out. A present value of "2019" allows days from 1 January 2018 to 31
  // December 2019, and a value that isn't four digits sets no limits.
  if (subCategory === 'Correction in Manufacturing Year')
    return (
      <DateBox
        {...common}
        {...yearBounds(present)}
        value={shown}
        onChange={(day) => onChange(typed(String(readDay(day)!.year())))}
      />
    );
  const type = pickers[subCategory] ?? NO_LIST;
  const pick = () => {
    // The NCB list is asked for with the detail's present value as modelId; the other lists need
    // no parameter. The picked name is shown while its id is what goes out.
    const params: SearchParams = {
      type,
      queryParams: type === LIST_CODES.NCB_ENDORSEMENT ? { modelId: present } : {},
      callback: ({ id, name }) => onChange({ shown: String(name), sent: String(id) }),
    };
    navigate('Search', params);
  };
  return <TextViewer {...common} value={shown} hasChevron onPress={pick} />;
}
