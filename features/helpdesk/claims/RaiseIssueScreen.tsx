import { memo } from 'react';

import { Cells, ListCard, Rule } from '../../../components/cards/ListCard';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { isBeforeLast } from '../../../components/list/pager';
import { type ListSearchField, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import { usePartnerCode } from '../../../store/partner';
import { writeDay } from '../../../utils/dates';
import { getvehicleType } from '../../../utils/labels';
import { fullName } from '../../../utils/names';
import { navigate } from '../../../utils/navigation';
import { mobileOrText } from '../../../utils/typing';
import { fetchRequestMotorTransaction } from '../../requests/actions/lists';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';

type Query = { code?: string; query?: string };

/** The service looks for the text in all of them, whichever is chosen. */
const searchFields: ListSearchField<Query>[] = [
  { label: 'Policy No.', param: 'query' },
  { label: 'Customer Name', param: 'query' },
  { label: 'Customer Email', param: 'query', keyboardType: 'email-address' },
  { label: 'Customer Phone No', param: 'query', write: mobileOrText, keyboardType: 'phone-pad' },
  { label: 'Insurer Name', param: 'query' },
];

const RaiseIssueCard = memo(function RaiseIssueCard({ policy }: { policy: MotorPolicyRecord }) {
  const customer = policy.customer ?? policy.premium?.customer;
  const vehicle = policy.vehicle ?? policy.premium?.vehicle;
  return (
    <ListCard>
      <Cells
        values={{
          'Policy No': policy.policy_number,
          'Insurer Name': policy.insurer,
          'Customer Name': fullName(customer).trim(),
          Date: writeDay(policy.payment_date, 'DD MMM YYYY'),
          Phone: customer?.mobile,
          Email: customer?.email,
          'Vehicle Name & Variant': `${vehicle?.name ?? ''} ${getvehicleType(vehicle?.vehicle_class)}`.trim(),
        }}
      />
      <Rule />
      <ZVTouchButton
        buttonType="wired"
        value="Raise Issue"
        onPress={() => navigate('RaiseIssuedScreen', policy)}
      />
    </ListCard>
  );
});

const renderRow = (policy: MotorPolicyRecord) => <RaiseIssueCard policy={policy} />;

/** The partner's motor policies; on each he can raise a matter about a claim. */
export const RaiseIssueScreen = () => (
  <TransactionListScreen
    fetch={({ code, query }: Query, page, occasion) =>
      fetchRequestMotorTransaction(code, page, query, occasion)
    }
    fixed={{ code: usePartnerCode() }}
    rowsOf={(reply) => reply.results}
    hasMore={isBeforeLast}
    renderRow={renderRow}
    searchFields={searchFields}
    reloadOn="SUBMIT_INSPECTION_SUCCESS"
    emptyCategory="Raise Issue"
  />
);
