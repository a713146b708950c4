import { useCallback, useEffect, useState } from 'react';

import { DropDownCard } from '../../components/kit/DropDownCard';
import { readRows } from '../../components/list/pager';
import { useAppDispatch } from '../../store';
import { getAllInsurers } from '../leads/actions/leads';
import type { LeadInsurer } from '../leads/slices/leadsV2';

type Props = {
  header: string;
  placeholder: string;
  value?: LeadInsurer;
  onChoose: (insurer: LeadInsurer) => void;
};

/** The choice of one insurer. A list that didn't come is asked for again when the partner opens the field. */
export function InsurerChoice({ header, placeholder, value, onChoose }: Props) {
  const dispatch = useAppDispatch();
  const [insurers, setInsurers] = useState<LeadInsurer[]>([]);
  const load = useCallback(
    () => void dispatch(getAllInsurers()).then((all) => all && setInsurers(readRows(all))),
    [dispatch],
  );
  useEffect(load, [load]);
  const isKnown = !value || insurers.some(({ id }) => id === value.id);
  return (
    <DropDownCard<LeadInsurer>
      header={header}
      isRequired
      placeholder={placeholder}
      search
      searchPlaceholder="Search..."
      listData={isKnown ? insurers : [value, ...insurers]}
      labelField="insurer_name"
      valueField="id"
      value={value}
      onFocus={() => !insurers.length && load()}
      onChangeData={onChoose}
    />
  );
}
