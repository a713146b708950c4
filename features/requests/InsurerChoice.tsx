import { DropDownCard } from '../../components/kit/DropDownCard';
import type { LeadInsurer } from '../leads/slices/leadsV2';
import { useInsurers } from './useInsurers';

type Props = {
  header: string;
  placeholder: string;
  value?: LeadInsurer;
  onChoose: (insurer: LeadInsurer) => void;
};

/** The choice of one insurer. */
export function InsurerChoice({ header, placeholder, value, onChoose }: Props) {
  const { insurers = [], loadInsurers } = useInsurers();
  const isKnown = !value || insurers.some(({ id }) => id === value.id);
  return (
    <DropDownCard<LeadInsurer>
      header={header}
      isRequired
      placeholder={placeholder}
      search
      listData={isKnown ? insurers : [value, ...insurers]}
      labelField="insurer_name"
      valueField="id"
      value={value}
      onOpen={() => !insurers.length && loadInsurers()}
      onChangeData={onChoose}
    />
  );
}
