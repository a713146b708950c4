import { Fragment, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachTiles } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { PartnerCareButton } from '../../../components/cards/PartnerCareButton';
import { Choice } from '../../../components/kit/Choice';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { TextArea } from '../../../components/kit/TextArea';
import { TextBox } from '../../../components/kit/TextBox';
import { TextViewer } from '../../../components/kit/TextViewer';
import { useChoices } from '../../../components/kit/useChoices';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { useFormFiles } from '../../../components/useFormFiles';
import { ncbEndorsement, type SearchListItem } from '../../../config/masterLists';
import { alert } from '../../../platform/alert';
import { LIST_CODES } from '../../../services/lists/codes';
import { getInsurerList, getRtoCityList } from '../../../services/lists/fetchers';
import { type Thunk, useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import { lettersAndDigits, rupees } from '../../../utils/typing';
import { submitInspection, submitQuote } from '../actions/tickets';
import {
  blankTicket,
  inspectionForm,
  quotationForm,
  type VehicleForm,
  type VehicleTicket,
} from './vehicleTicket';

type Props = { form: VehicleForm; send: (body: object) => Thunk<Promise<unknown>> };

const NO_BONUS = ncbEndorsement[0].name as string;

const lastYears = () => {
  const thisYear = new Date().getFullYear();
  return Array.from({ length: 16 }, (_, ago) => ({ name: String(thisYear - ago) }));
};

/** Asks the help desk about a motor vehicle. */
function VehicleTicketForm({ form, send }: Props) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [ticket, setTicket] = useState(blankTicket);
  const [years] = useState(lastYears);
  const { choices: cities = [], load: fetchCities } = useChoices<SearchListItem>(
    () => dispatch(getRtoCityList()),
    { atOnce: form.fetchesCitiesAtOnce },
  );
  const { choices: insurers, load: fetchInsurers } = useChoices<SearchListItem>(() =>
    dispatch(getInsurerList()),
  );
  const photos = useFormFiles();
  const { files } = photos;

  const change = (entries: Partial<VehicleTicket>) => setTicket((written) => ({ ...written, ...entries }));

  const findModel = () => {
    const params: SearchParams = {
      type: LIST_CODES.LIST_MODEL_VARIANT,
      queryParams: { modelId: '' },
      callback: ({ name }) => change({ name: String(name) }),
    };
    navigate('Search', params);
  };

  const fault = findFault({ ticket, files }, form.checks);
  const { submit, isSubmitting } = useSubmit(async () => {
    if (fault) return alert('', fault);
    const partnerCode = partner()?.executive_code;
    const reply = await dispatch(send(form.bodyOf(ticket, partnerCode, files)));
    if (reply !== undefined) ownScreen.close();
  });

  const fields: Record<VehicleForm['fields'][number], ReactElement | false> = {
    idv: (
      <TextBox
        header="Vehicle IDV"
        isRequired
        placeholder="Enter Vehicle IDV "
        value={ticket.idv}
        onChangeText={(text) => change({ idv: rupees(text, 8) })}
        textinputProps={{ keyboardType: 'numeric' }}
      />
    ),
    claim: (
      <View style={styles.claim}>
        <NewCheckBox
          accessibilityLabel="Claim Previous Year"
          value={ticket.claim}
          onChange={(claim) => change({ claim, ncb: claim ? NO_BONUS : '' })}
        />
        <ZVText fontType="medium">Claim Previous Year</ZVText>
      </View>
    ),
    year: (
      <Choice
        search
        header="Manufacturing Year"
        placeholder="Select Manufacturing Year"
        listData={years}
        value={ticket.year}
        onChoose={(year) => change({ year })}
      />
    ),
    ncb: !ticket.claim ? (
      <Choice
        header="NCB"
        placeholder="Select previous NCB"
        listData={ncbEndorsement}
        value={ticket.ncb}
        onChoose={(ncb) => change({ ncb })}
      />
    ) : (
      !!form.showsNcbAfterClaim && <TextBox header="NCB" isRequired isEdit={false} value={ticket.ncb} />
    ),
    vehicleNum: (
      <TextBox
        header="Vehicle No"
        isRequired
        placeholder="Enter Vehicle Number"
        value={ticket.vehicleNum}
        onChangeText={(text) => change({ vehicleNum: lettersAndDigits(text, 10) })}
        textinputProps={{ autoCapitalize: 'characters' }}
      />
    ),
    city: (
      <Choice
        search
        header="Select City"
        placeholder="Select City"
        listData={cities}
        value={ticket.city}
        onOpen={() => (!form.fetchesCitiesAtOnce || !cities.length) && fetchCities()}
        onChoose={(city) => change({ city })}
      />
    ),
    insurer: (
      <Choice
        search
        header="Insurer Name"
        placeholder="Select Insurer Name"
        listData={insurers}
        value={ticket.insurer}
        onOpen={fetchInsurers}
        onChoose={(insurer) => change({ insurer })}
      />
    ),
    name: (
      <TextViewer
        header="Make Model/Subtype Model"
        isRequired
        placeholder="Select Make Model/Subtype Model"
        value={ticket.name}
        hasChevron
        onPress={findModel}
      />
    ),
    title: (
      <TextArea
        header="Subject for your Request (max: 150 letters)"
        placeholder="Description"
        maxLength={150}
        height={70}
        value={ticket.title}
        onChangeText={(title) => change({ title })}
      />
    ),
    desc: (
      <TextArea
        header={form.descriptionHeader}
        placeholder="Description"
        maxLength={500}
        value={ticket.desc}
        onChangeText={(desc) => change({ desc })}
      />
    ),
    files: (
      <View style={styles.files}>
        <ZVText size="small" style={styles.hint}>{`Attach any supporting document\n${form.example}`}</ZVText>
        <AttachTiles form={photos} slots={form.slots} shows="name" />
      </View>
    ),
  };

  return (
    <FormPage>
      <FormCard>
        {form.fields.map((field) => (
          <Fragment key={field}>{fields[field]}</Fragment>
        ))}
      </FormCard>
      <ZVLoader loading={isSubmitting} />
      <ZVTouchButton value="Submit" active={!fault && !isSubmitting} onPress={() => void submit()} />
      <PartnerCareButton />
    </FormPage>
  );
}

export const QuotationScreen = () => <VehicleTicketForm form={quotationForm} send={submitQuote} />;
export const RaiseInspectionTicket = () => (
  <VehicleTicketForm form={inspectionForm} send={submitInspection} />
);

const styles = StyleSheet.create({
  claim: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  files: { gap: 10, marginBottom: 8 },
  hint: { fontStyle: 'italic' },
});
