import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { PartnerCareButton } from '../../../components/cards/PartnerCareButton';
import { useChoices } from '../../../components/kit/useChoices';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import { submitRaiseQuotation } from '../actions/submit';
import { getCVPrefills, getVehicleClass } from '../actions/vehicles';
import { DocumentCards, DocumentNote, useDocuments } from '../DocumentCards';
import type { CvRenewalPrefill, MakeModelRow } from '../slices/records';
import { getImageTypeList, getProductValueByName, IMAGE_TYPE_VALUE } from '../tables';
import { useInsurers } from '../useInsurers';
import { fromRenewal } from './lookUps';
import {
  blank,
  change,
  documentFault,
  fillBlanks,
  isComplete,
  type Quotation,
  quotationBody,
} from './quotation';
import { QuotationFields } from './QuotationFields';
import { useRegister } from './useRegister';

type Params = {
  /** The renewal of a commercial vehicle that the request is about. */
  prefill?: { id?: number | string };
  /** The vehicle that was chosen in the search. */
  searchText?: MakeModelRow;
};

/** Asks the back office for quotations on a car or a commercial vehicle. */
export function RaiseRequest() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const { prefill, searchText } =
    useRoute<RouteProp<{ OfflineRaiseRequest: Params | undefined }>>().params ?? {};
  const [form, setForm] = useState<Quotation>({ ...blank, businessType: prefill ? 'Renewal' : '' });
  const { insurers, loadInsurers } = useInsurers();
  const { choices: classes = [], load: loadClasses } = useChoices<{ name: string }>(() =>
    dispatch(getVehicleClass()),
  );
  const [isFilling, setFilling] = useState(!!prefill);
  const documents = useDocuments(10);
  const isLooking = useRegister(form, (found) => setForm((now) => fillBlanks(now, found)));

  const edit = (changes: Partial<Quotation>) => {
    const { productType, businessType } = { ...form, ...changes };
    const isOtherProduct = productType !== form.productType;
    if (isOtherProduct || businessType !== form.businessType) documents.restart();
    if (isOtherProduct && productType === 'MISC-D') void loadClasses();
    setForm((now) => change(now, changes));
  };

  const takeRenewal = async (renewal?: CvRenewalPrefill) => {
    if (renewal) {
      const found = fromRenewal(renewal);
      const known = found.productType === 'MISC-D' ? await loadClasses() : undefined;
      const vehicleClass = known?.find(({ name }) => name === renewal.category)?.name ?? '';
      setForm((now) => ({ ...now, ...found, vehicleClass }));
      const { pyp_document, renewal_notice_document: notice } = renewal;
      const { PYP, RENEWAL_NOTICE } = IMAGE_TYPE_VALUE;
      const link = notice || pyp_document;
      if (link) documents.restart({ link, document_type: notice ? RENEWAL_NOTICE : PYP });
    }
    setFilling(false);
  };
  const begin = useEffectEvent(() => {
    if (prefill) void dispatch(getCVPrefills(prefill.id)).then(takeRenewal);
  });
  useEffect(() => begin(), []);

  // Each choice in the search is a record of its own, also when it is the same vehicle as before.
  const [taken, setTaken] = useState<MakeModelRow>();
  if (searchText?.id && searchText !== taken) {
    setTaken(searchText);
    setForm({
      ...form,
      modelName: searchText,
      ...(form.productType === 'GCV' && { gvw: String(searchText.gross_weight ?? '') }),
      ...(form.productType === 'PCV' && { seatingCapacity: String(searchText.seating_capacity ?? '') }),
    });
  }

  const { productType, businessType, vehicleClass, modelName } = form;
  const openSearch = () =>
    navigate('MakerModelSearch', {
      searchText: modelName?.name ?? '',
      commercialVehicleClass: getProductValueByName(productType)?.commercial_vehicle_class,
      ...(productType === 'MISC-D' && { vehicleClass }),
    });
  const canSearch = productType && (productType !== 'MISC-D' || vehicleClass);

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = documentFault(documents.documents);
    if (fault) return alert('Error', fault);
    const code = partner()?.executive_code;
    const body = quotationBody(form, code, insurers, documents.documents);
    const reply = await dispatch(submitRaiseQuotation(body));
    if (reply !== undefined) ownScreen.replace('ShowOpenRequest');
  });

  return (
    <FormPage>
      <FormCard>
        <QuotationFields
          form={form}
          edit={edit}
          isRenewal={!!prefill}
          isLooking={isLooking}
          insurers={insurers ?? []}
          onNoInsurers={loadInsurers}
          classes={classes}
          onNoClasses={loadClasses}
          openSearch={canSearch ? openSearch : undefined}
        />
        <DocumentNote> upto 10 MB can be upload</DocumentNote>
        <DocumentCards documents={documents} choices={getImageTypeList(businessType, productType)} />
      </FormCard>
      <ZVTouchButton
        value="Submit Ticket"
        active={isComplete(form) && documents.form.isReady && !isSubmitting}
        onPress={() => void submit()}
      />
      <PartnerCareButton />
      <ZVActivityIndicator isLoading={isFilling || isSubmitting} />
    </FormPage>
  );
}
