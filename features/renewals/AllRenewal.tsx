import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cell, Cells, ListCard, Rule } from '../../components/cards/ListCard';
import { ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { joinedIn, oneOf, optionsOf, trimmed } from '../../components/list/filterParams';
import { type ListSearchField, TransactionListScreen } from '../../components/list/TransactionListScreen';
import type { FilterCategory, FilterSelection } from '../../components/search/filterSelection';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { ZVFirebase } from '../../utils/analytics';
import { writeDay } from '../../utils/dates';
import { toTitleCase } from '../../utils/strings';
import { type AllRenewalsQuery, getRenewalAllData } from './actions/renewalAll';
import { chosenDueDates, dueDateCategory } from './dueDates';
import type { AllRenewalRow } from './slices/renewalAll';

const AllCard = memo(function AllCard({ row }: { row: AllRenewalRow }) {
  return (
    <ListCard>
      <Cells
        values={{
          'Customer Name': row.full_name,
          'Policy Number': row.policy_number,
          Product: row.product,
          Premium: row.premium_amount,
        }}
      />
      <Rule />
      <View style={styles.foot}>
        <Cell label="Renewal Date" value={writeDay(row.due_date, 'DD MMM YYYY')} />
        <View style={styles.status}>
          <ZVText fontType="bold" color={colors.primary}>
            {toTitleCase(row.status)}
          </ZVText>
          <ZVImage
            name={row.status === 'success' ? 'check-circle-outline' : 'schedule'}
            size={20}
            color={colors.primary}
          />
        </View>
      </View>
    </ListCard>
  );
});

const renderRow = (row: AllRenewalRow) => <AllCard row={row} />;

const searchFields: ListSearchField<AllRenewalsQuery>[] = [
  { label: 'Policy No.', param: 'policyNo', write: trimmed },
  { label: 'Customer Name', param: 'customerName', write: trimmed },
];

function filters(): FilterCategory[] {
  const earliest = dayjs().subtract(2, 'month').format('YYYY-MM-DD');
  const statuses = optionsOf([
    ['Pending', 'pending'],
    ['Complete', 'success'],
  ]);
  return [
    oneOf(1, 'Status', statuses),
    {
      ...dueDateCategory({ id: 2, isDue: true, initial: 30 }),
      startDateMinLimit: earliest,
      endDateMinLimit: earliest,
    },
  ];
}

// Without an applied filter the request's own defaults ask for what the filter sheet shows at first.
function toParams(selection: FilterSelection | null): AllRenewalsQuery {
  if (!selection) return {};
  const [startDate, endDate] = chosenDueDates(selection, true);
  return { status: joinedIn(selection, 'Status'), startDate, endDate };
}

/** The renewals of all products together, waiting ones and done ones. */
export const AllRenewal = () => (
  <TransactionListScreen
    fetch={getRenewalAllData}
    rowsOf={(reply) => reply.renewal_data}
    hasMore={() => false}
    renderRow={renderRow}
    searchFields={searchFields}
    onSearch={() => ZVFirebase.shootEvent(Events.RENEWAL_ALL_SEARCH)}
    filters={filters}
    toParams={toParams}
    onFilter={() => ZVFirebase.shootEvent(Events.RENEWAL_ALL_FILTER)}
    emptyText="Renewals"
    emptyCategory="All"
  />
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center' },
  status: { width: '50%', alignItems: 'flex-start', gap: 4 },
});
