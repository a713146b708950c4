import { useChoices } from '../../components/kit/useChoices';
import { useAppDispatch } from '../../store';
import { getAllInsurers } from '../leads/actions/leads';
import type { LeadInsurer } from '../leads/slices/leadsV2';

/** The insurers that a form offers. A field that is opened without any loads them again. */
export function useInsurers() {
  const dispatch = useAppDispatch();
  const { choices, load } = useChoices<LeadInsurer>(() => dispatch(getAllInsurers()), { atOnce: true });
  return { insurers: choices, loadInsurers: load };
}
