import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { store, useAppDispatch } from '../../store';
import { partner } from '../../store/partner';
import { showError } from '../../store/common/plain';
import { navigate } from '../../utils/navigation';
import { GetBankDetails } from '../account/actions/profile';
import { hasBankDetails } from '../account/slices/profile';
import type { HomeTile } from './tiles';

/** Refuses a corporate partner whose company may not sell these products. */
function isRefused(isAllowed: boolean | undefined) {
  if (!partner()?.is_corporate || isAllowed) return false;
  store.dispatch(showError('Please Contact to RM for Further Onboarding Process'));
  return true;
}

/** Opens an insurance journey, or the training for the partner who isn't certified for its line. */
export function redirectToInsurance({ isLife, open }: HomeTile) {
  const { is_corporate, pos_certified, pos_life_certified, userprofile } = partner() ?? {};
  if (isRefused(userprofile?.allowing_broking_products)) return;
  const isCertified = isLife ? pos_life_certified : pos_certified !== '0';
  if (is_corporate || isCertified) open();
  else navigate('TrainingContainerScreen');
}

/**
 * Opens financial products. A partner without any certificate needs complete bank details first: `checked` is the
 * product that waits for them. Of several tapped meanwhile, the last one opens.
 */
export function useTrivonaGate() {
  const dispatch = useAppDispatch();
  const { isFocused } = useNavigation();
  const [checked, setChecked] = useState<HomeTile>();
  const last = useRef<HomeTile>(undefined);

  async function checkBank(product: HomeTile) {
    last.current = product;
    setChecked(product);
    const bank = await dispatch(GetBankDetails(partner()?.executive, true));
    if (last.current !== product) return;
    last.current = undefined;
    setChecked(undefined);
    if (!bank || !isFocused()) return;
    if (hasBankDetails(bank)) product.open();
    else navigate('KycAuth');
  }

  function validateTrivona(product: HomeTile) {
    const { pos_certified, pos_life_certified, is_non_insurance, userprofile } = partner() ?? {};
    if (isRefused(userprofile?.allowing_trivona_products)) return;
    if (pos_certified !== '0' || pos_life_certified || is_non_insurance) product.open();
    else void checkBank(product);
  }
  return { checked, validateTrivona };
}
