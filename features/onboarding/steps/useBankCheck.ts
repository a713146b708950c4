import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { errorHandler } from '../../../api/failure';
import { useSubmit } from '../../../components/kit/useSubmit';
import { store, useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { showModal } from '../../../store/common/plain';
import { useAction } from '../../../store/listen';
import { cleanName, isSameName, nameOnRecord } from '../../../utils/names';
import { text } from '../../../utils/strings';
import { Validators } from '../../../utils/validators';
import {
  checkOfflineVerificationStatus,
  getPanDetail,
  recordUser,
  takePanName,
  validateBankDetail,
} from '../actions/onKyc';
import {
  type BankCheckReply,
  checked,
  resetAadharDetail,
  resetBankcDetail,
  resetPanDetail,
} from '../slices/onKyc';

const empty = {
  pan: '',
  panName: null as string | null,
  panError: '',
  canRetryPan: false,
  aadhar: '',
  aadharError: '',
  account: '',
  accountName: null as string | null,
  accountError: '',
  canRetryBank: false,
  ifsc: '',
  bank: null as string | null,
  isChecked: false,
  /** Whether the PAN and the account have one holder; null before that has been found out. */
  isMatched: null as boolean | null,
  /** The holder bears another name than the partner's record. */
  mustRename: false,
};
type Form = typeof empty;

const noMatch = { isMatched: null, mustRename: false };
const noPanCheck = { panName: null, panError: '', canRetryPan: false, ...noMatch };
const noBankCheck = { accountName: null, bank: null, accountError: '', canRetryBank: false, ...noMatch };

const PAN_ERROR = 'Enter valid PAN number';
const ACCOUNT_ERROR = 'Enter valid account number';
const IFSC_LENGTH = 11;
const isAccount = (text: string) => text.length >= 9 && Validators.onlyNumberValidator(text);

const held = () => store.getState().app.onKyc;
const isConfirmed = (reply: BankCheckReply | null | undefined) =>
  reply?.status === 'SUCCESS' && reply.accountStatus === 'VALID';

/** What the checks have found, in any shape that they may answer in. */
const orNull = (value: unknown) => text(value) || null;

const heldPan = () => {
  const { pan, data } = held().panCardNumber;
  return { pan: text(pan), panName: orNull(data?.registered_name) };
};
const heldBank = () => {
  const { accountNumber, bankIfscCode, data } = held().bankAccountNumber;
  return {
    account: text(accountNumber),
    accountName: orNull(data?.data?.nameAtBank),
    ifsc: text(bankIfscCode.ifscCode),
    bank: orNull(data?.data?.bankName),
  };
};

/** The checks of an earlier visit still hold. The Aadhaar number and the consent are asked for anew. */
function findStart(): Form {
  const { panCardNumber, bankAccountNumber } = held();
  return {
    ...empty,
    // A name without the number that it was found for would pass for a check of an empty field.
    ...(panCardNumber.data?.valid && panCardNumber.pan && heldPan()),
    ...(isConfirmed(bankAccountNumber.data) && bankAccountNumber.accountNumber && heldBank()),
  };
}

/** What the partner types about himself and his bank account, checked while he types. */
export function useBankCheck(toTop: () => void) {
  const dispatch = useAppDispatch();
  const [form, setForm] = useState(findStart);
  // An answer meets what has been typed by then, not what stood there when it was asked for.
  const latest = useRef(form);
  const update = (changes: Partial<Form>) => {
    latest.current = { ...latest.current, ...changes };
    setForm(latest.current);
  };

  const isCorporate = () => text(held().panCardNumber.data?.type).toLowerCase() !== 'individual';

  /** Compares the holders, once everything that they need is there. */
  function match() {
    const { panName, accountName, isChecked, ...typed } = latest.current;
    if (!panName || !accountName || !isChecked || !Validators.aadharValidator(typed.aadhar)) return;
    if (isSameName(panName, accountName)) {
      const mustRename = cleanName(panName) !== cleanName(nameOnRecord(partner()));
      update({ isMatched: true, mustRename });
      if (mustRename) toTop();
      return;
    }
    update({ isMatched: false, mustRename: false });
    const payload = {
      panNumber: typed.pan,
      aadharNumber: typed.aadhar,
      accountNumber: typed.account,
      ifscCode: typed.ifsc,
      accountName,
      panName,
      bankName: typed.bank,
      uniqueCode: partner()?.unique_code,
      isCorporate: isCorporate(),
    };
    dispatch(showModal('KYCVERIFICATION', { show: true, payload }));
  }

  async function checkPan() {
    const { pan } = latest.current;
    const reply = await dispatch(getPanDetail(pan));
    if (latest.current.pan !== pan) return;
    if (!reply) return update({ canRetryPan: true });
    if (!reply.valid) {
      const panError = errorHandler(reply.message) || errorHandler(reply.response) || PAN_ERROR;
      return update({ panError, canRetryPan: true });
    }
    update({ panName: orNull(reply.registered_name), canRetryPan: false, panError: '' });
    match();
  }

  async function checkBank() {
    const { account, ifsc } = latest.current;
    const reply = await dispatch(validateBankDetail(account, ifsc));
    if (latest.current.account !== account || latest.current.ifsc !== ifsc) return;
    if (!reply) return update({ canRetryBank: true });
    if (!isConfirmed(reply))
      return update({ accountError: errorHandler(reply.message) || ACCOUNT_ERROR, canRetryBank: true });
    const { nameAtBank, bankName } = reply.data ?? {};
    const found = { accountName: orNull(nameAtBank), bank: orNull(bankName) };
    update({ ...found, canRetryBank: false, accountError: '' });
    match();
  }

  const changePan = (pan: string) => {
    const isValid = Validators.panValidator(pan);
    update({ pan, ...noPanCheck, panError: isValid ? '' : PAN_ERROR });
    dispatch(resetPanDetail());
    if (isValid) void checkPan();
  };
  const changeAadhar = (aadhar: string) => {
    const isValid = Validators.aadharValidator(aadhar);
    update({ aadhar, aadharError: isValid ? '' : 'Enter valid aadhaar number' });
    match();
  };
  /** Another account number asks for the IFSC again, and with it for the check. */
  const changeAccount = (account: string) => {
    const isNumber = Validators.onlyNumberValidator(account);
    const isIfscOld = isNumber && latest.current.ifsc.length >= IFSC_LENGTH;
    update({
      account,
      ...noBankCheck,
      accountError: isNumber ? '' : ACCOUNT_ERROR,
      ...(isIfscOld && { ifsc: '' }),
    });
    dispatch(resetBankcDetail());
  };
  const changeIfsc = (ifsc: string) => {
    const isComplete = ifsc.length >= IFSC_LENGTH;
    const canCheck = isComplete && isAccount(latest.current.account);
    update({ ifsc, ...noBankCheck, accountError: isComplete && !canCheck ? ACCOUNT_ERROR : '' });
    dispatch(resetBankcDetail());
    if (canCheck) void checkBank();
  };
  const changeConsent = (isChecked: boolean) => {
    update({ isChecked });
    if (!isChecked) return;
    dispatch(checked());
    match();
  };

  const rename = useSubmit(async () => {
    if (await dispatch(takePanName(latest.current.panName ?? ''))) match();
  });
  const record = useSubmit(() => {
    const { pan, aadhar, account, ifsc } = latest.current;
    const { panCardNumber, bankAccountNumber } = held();
    const { branch, bankName, nameAtBank } = bankAccountNumber.data?.data ?? {};
    return dispatch(
      recordUser(
        panCardNumber.pan || pan,
        aadhar,
        account,
        ifsc,
        partner()?.unique_code,
        branch ?? undefined,
        bankName ?? undefined,
        nameAtBank ?? undefined,
        isCorporate(),
      ),
    );
  });

  const begin = useEffectEvent(() => {
    if (!held().bankAccountNumber.data) dispatch(resetAadharDetail());
    void dispatch(checkOfflineVerificationStatus(partner()?.unique_code));
  });
  useEffect(() => begin(), []);

  useAction('PREFILLS', () => {
    const aadhar = text(held().aadharNumber.aadhar);
    update({ ...empty, ...heldPan(), aadhar, ...heldBank(), isMatched: false });
  });
  useAction('OFFLINE_VERIFICATION_CANCEL', () => update({ isChecked: false }));
  useAction('CLEAR_KYC_DATA', () => update(empty));

  return {
    form,
    canSubmit:
      form.isMatched === true &&
      !form.mustRename &&
      form.isChecked &&
      Validators.aadharValidator(form.aadhar),
    changePan,
    changeAadhar,
    changeAccount,
    changeIfsc,
    changeConsent,
    retryPan: () => void checkPan(),
    retryBank: () => void checkBank(),
    rename: () => void rename.submit(),
    submit: () => void record.submit(),
    isSubmitting: record.isSubmitting,
  };
}
