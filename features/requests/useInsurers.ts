import { useCallback, useEffect, useState } from 'react';

import { useAppDispatch } from '../../store';
import { readRows } from '../../utils/rows';
import { getAllInsurers } from '../leads/actions/leads';
import type { LeadInsurer } from '../leads/slices/leadsV2';

/** The insurers that a form offers; missing until they came. A field that is opened without any loads them again. */
export function useInsurers() {
  const dispatch = useAppDispatch();
  const [insurers, setInsurers] = useState<LeadInsurer[]>();
  const loadInsurers = useCallback(
    () => dispatch(getAllInsurers()).then((all) => all && setInsurers(readRows(all))),
    [dispatch],
  );
  useEffect(() => void loadInsurers(), [loadInsurers]);
  return { insurers, loadInsurers };
}
