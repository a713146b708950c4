import { useState } from 'react';

import { errorHandler } from '../../../api/failure';
import { useDraft } from '../../../components/kit/useDraft';
import { useSubmit } from '../../../components/kit/useSubmit';
import { useAppDispatch } from '../../../store';
import { showError } from '../../../store/common/plain';
import { Validators } from '../../../utils/validators';
import type { ProfileUser } from '../../auth/slices/user';
import {
  getAadharOtp,
  isAadhaarValid,
  otpOutcome,
  uploadOfflineAadhaar,
  validateAadharOtp,
} from '../actions/kyc';
import { closeLoader } from '../slices/kyc';
import {
  aadhaarBody,
  type AadhaarDetails,
  aadhaarDetailsOf,
  isComplete,
  verifiedDetails,
} from './aadhaarDetails';

const begin = {
  /** What the partner does: he gives his number, then a one-time code, or without one he fills in the form. */
  step: 'number' as 'number' | 'code' | 'form',
  isEditing: false,
  canEdit: true,
  /** When the last code was asked for, as long as one is good; else 0. */
  countingSince: 0,
  code: '',
  reference: undefined as string | number | undefined,
  /** What the right code has brought. */
  verified: undefined as AadhaarDetails | undefined,
};

/** How a partner proves the details of his Aadhaar card. */
export function useAadhaarCheck(partner: ProfileUser | null) {
  const dispatch = useAppDispatch();
  const saved = aadhaarDetailsOf(partner);
  const { fields, change, forget } = useDraft(saved);
  const [state, setState] = useState(begin);
  const update = (changes: Partial<typeof begin>) => setState((before) => ({ ...before, ...changes }));
  const { step, verified } = state;

  /** He has told everything already, and isn't about to change it. */
  const isSaved = isComplete(saved) && step === 'number' && !state.isEditing && !verified;
  const details = verified ?? (isSaved ? saved : fields);

  const refuse = (message: unknown) => dispatch(showError(errorHandler(message) || 'Something went wrong'));
  const openForm = { step: 'form', countingSince: 0 } as const;

  const request = useSubmit(async () => {
    update({ isEditing: false, canEdit: false, countingSince: Date.now() });
    const reply = await dispatch(getAadharOtp(fields.number));
    if (!reply) return; // he may try again until the time is over
    const outcome = otpOutcome(reply);
    if (outcome === 'AADHAR_OTP_SUCCESS')
      return setState((before) =>
        before.countingSince ? { ...before, step: 'code', code: '', reference: reply.ref_id } : before,
      );
    update(outcome === 'AADHAR_OTP_INVALID' ? { countingSince: 0, canEdit: true } : openForm);
    refuse(reply.message);
  });
  const verify = useSubmit(async () => {
    const reply = await dispatch(validateAadharOtp({ otp: state.code, ref_id: state.reference }));
    if (!reply) return;
    if (isAadhaarValid(reply))
      return update({ countingSince: 0, verified: verifiedDetails(fields.number, reply) });
    update(openForm);
    refuse(reply.message);
  });
  const save = useSubmit(async () => {
    const reply = await dispatch(uploadOfflineAadhaar(aadhaarBody(details)));
    if (!reply) return undefined;
    forget();
    setState(begin);
    return reply;
  });

  return {
    ...state,
    details,
    /** Only of a typed number: the one on record may be masked. */
    numberError:
      fields.number !== saved.number && !Validators.aadharValidator(fields.number)
        ? 'Enter valid aadhaar number'
        : null,
    isSaved,
    isBusy: (request.isSubmitting && !!state.countingSince) || verify.isSubmitting || save.isSubmitting,
    edit: () => update({ isEditing: true }),
    change,
    changeCode: (code: string) => update({ code }),
    requestCode: () => void request.submit(),
    verifyCode: () => void verify.submit(),
    endCountdown: () => {
      if (request.isSubmitting) dispatch(closeLoader());
      update(openForm);
    },
    save: save.submit,
    startAnew: () => setState(begin),
  };
}
export type AadhaarCheck = ReturnType<typeof useAadhaarCheck>;
