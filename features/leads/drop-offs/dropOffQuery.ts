import { chosenIn, customRange, nameSearch } from '../../../components/list/filterParams';
import type { ListSearchField } from '../../../components/list/TransactionListScreen';
import type { FilterSelection } from '../../../components/search/filterSelection';
import { mobileOrText } from '../../../utils/typing';
import type { MotorDropOffQuery } from '../actions/proposals';

/** What all lists of drop-offs have in common. */
export const dropOffs = { onlyButtonSearches: true, emptyText: 'leads' };

type Query = Pick<
  MotorDropOffQuery,
  'lead_executive' | 'customer_name' | 'contact_no' | 'day' | 'custom_dates'
>;

export const searchFields: ListSearchField<Query>[] = [
  { label: 'Customer Name', param: 'customer_name', write: nameSearch },
  { label: 'Contact Number', param: 'contact_no', write: mobileOrText, keyboardType: 'phone-pad' },
];

/** The time filter, as the lists of motor and health proposals take it. */
export function toPeriod(selection: FilterSelection | null): Query {
  const [date] = chosenIn(selection, 'Time Period');
  const range = customRange(date);
  return { day: range ? 'All' : String(date?.value ?? 'All'), custom_dates: range?.join(',') ?? '' };
}
