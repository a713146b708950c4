import { SymbolKey } from '../../components/cards/SymbolKey';
import {
  chosenIn,
  customRange,
  dateCategory,
  joinedIn,
  listOnly,
  nameSearch,
  optionsOf,
  severalOf,
} from '../../components/list/filterParams';
import { type ListProps, TransactionListScreen } from '../../components/list/TransactionListScreen';
import type { FilterOption, FilterSelection } from '../../components/search/filterSelection';
import { downloadFile } from '../../services/downloads';
import { type Thunk } from '../../store';
import { usePartnerCode } from '../../store/partner';
import type { MotorQuery } from './actions/policies';
import { confirmDownload } from './confirmDownload';
import type { CountedPage, NextPage, Policy } from './slices/rows';
import { TransactionCard } from './TransactionCard';

type PolicyPage = NextPage<Policy> & CountedPage<Policy>;
type List = ListProps<PolicyPage, Policy, MotorQuery, unknown>;

/** What one line of business has of its own. */
type Line<Insurer> = Pick<List, 'fetch' | 'hasMore' | 'top' | 'tabs' | 'refreshesSide' | 'emptyCategory'> & {
  insurers: (executive_code?: string) => Thunk<Promise<Insurer[] | undefined>>;
  toInsurer: (insurer: Insurer) => [title: string, value: number];
  hasVehicle?: boolean;
  businessTypes: FilterOption[];
  statuses?: [success: string, deducted: string];
  /** The days to ask for while no filter is applied. */
  initialDay?: string;
  cardType?: 'TWO_WHEELER' | 'FOUR_WHEELER';
  onDownload?: () => void;
};

/** Makes the screen that lists the partner's sold policies of one line of business. */
export function policyScreen<Insurer>(line: Line<Insurer>) {
  const { insurers, toInsurer, hasVehicle, businessTypes, cardType, onDownload, ...list } = line;
  const { statuses: [success, deducted] = ['success', 'payment_deducted'], initialDay = '', ...rest } = list;

  const searchFields: List['searchFields'] = [
    { label: 'Policy No.', param: 'policy_number' },
    ...(hasVehicle ? [{ label: 'Vehicle No.', param: 'registration_number' } as const] : []),
    { label: 'Customer Name', param: 'customer_name', write: nameSearch },
  ];

  const statusOptions = optionsOf([
    ['Success', success],
    ['Payment Deducted', deducted],
  ]);
  const filters = (known: Insurer[] = []) => [
    dateCategory('ALL'),
    severalOf(2, 'Insurer Name', optionsOf(known.map(toInsurer))),
    severalOf(3, 'Business Type', businessTypes),
    severalOf(4, 'Status', statusOptions),
  ];
  const toParams = (selection: FilterSelection | null): MotorQuery => {
    const [date] = chosenIn(selection, 'Date');
    const range = customRange(date);
    const statuses = chosenIn(selection, 'Status');
    return {
      day: range ? '' : String(date?.value ?? initialDay),
      custom_dates: range?.join(',') ?? '',
      insurer_name: joinedIn(selection, 'Insurer Name'),
      business_type: joinedIn(selection, 'Business Type'),
      // Both together mean any.
      payment_status: statuses.length === 1 ? String(statuses[0].value) : '',
    };
  };

  const download = (copy: Policy['policy_document']) =>
    confirmDownload(() => {
      onDownload?.();
      void downloadFile(copy);
    });
  const renderRow = (policy: Policy) => (
    <TransactionCard {...policy} type={cardType} onPressDownload={download} />
  );

  return function PolicyScreen() {
    const executive_code = usePartnerCode();
    return (
      <TransactionListScreen
        {...rest}
        fixed={{ executive_code }}
        rowsOf={(reply) => reply.results}
        totalOf={(reply) => reply.count}
        renderRow={renderRow}
        searchFields={searchFields}
        side={() => listOnly(insurers(executive_code))}
        filters={filters}
        toParams={toParams}
        legend={<SymbolKey />}
        countLabel="Total Policy"
        hasGstNote
      />
    );
  };
}
