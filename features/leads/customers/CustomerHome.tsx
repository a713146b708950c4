import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { Grid } from '../../../components/cards/Grid';
import { blue, green, orange, violet } from '../../../components/cards/Tiles';
import { RetryNote } from '../../../components/kit/RetryNote';
import { usePullToRefresh } from '../../../components/kit/usePullToRefresh';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { reportEvent } from '../../../services/reportEvent';
import { type Thunk, useAppDispatch } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { useAction } from '../../../store/listen';
import { lastDays } from '../../../utils/dates';
import { navigate } from '../../../utils/navigation';
import {
  getCrossSalesCount,
  getCrossSellData,
  getProposalCount,
  getRenewalCount,
  getTransactionCount,
} from '../actions/customers';
import { getLeadsCount } from '../actions/leads';
import { CustomerList } from './CustomerList';

type Counts = Partial<Record<'customers' | 'renewals' | 'dropOffs' | 'leads' | 'transactions', unknown>>;
type Area = {
  name: string;
  icon: IconName;
  color: string;
  background: string;
  count?: keyof Counts;
  event: string;
  screen: string;
};

const areas: Area[] = [
  {
    name: 'Customer',
    icon: 'groups',
    ...blue,
    count: 'customers',
    event: Events.TAB_MY_CUSTOMERS,
    screen: 'Customer',
  },
  {
    name: 'Renewals',
    icon: 'autorenew',
    ...green,
    count: 'renewals',
    event: Events.TAB_CUSTOMER_RENEWAL,
    screen: 'Renewal',
  },
  {
    name: 'Drop Offs',
    icon: 'assignment-late',
    ...orange,
    count: 'dropOffs',
    event: Events.TAB_CUSTOMER_PROPOSALS,
    screen: 'ProposalScreen',
  },
  {
    name: 'Leads',
    icon: 'person-search',
    ...violet,
    count: 'leads',
    event: Events.TAB_CUSTOMER_LEADS,
    screen: 'Leads',
  },
  {
    name: 'Transactions',
    icon: 'receipt-long',
    ...blue,
    count: 'transactions',
    event: Events.TAB_CUSTOMER_TRANSACTIONS,
    screen: 'MotorV2Screen',
  },
  {
    name: 'Kestro\nLeads',
    icon: 'car-rental',
    ...orange,
    event: Events.DISBURSAL_ZV_AUTO_LOANS,
    screen: 'ZVAutoLoan',
  },
];

const open = ({ event, screen }: Area) => {
  reportEvent(event);
  navigate(screen);
};

const write = (count: unknown) => (typeof count === 'object' ? '' : String(count ?? ''));

/** The tab of the partner's book: the ways to his customers, renewals, drop-offs, leads and sold business. */
export function CustomerHome() {
  const dispatch = useAppDispatch();
  const code = usePartnerCode();
  const [counts, setCounts] = useState<Counts>({});
  const [isIncomplete, setIncomplete] = useState(false);
  const show = (fresh: Counts) => setCounts((old) => ({ ...old, ...fresh }));

  // Also after a lead was added or deleted on a screen of its own.
  useAction('GET_LEADS_COUNT', ({ payload }) => show({ leads: payload || undefined }));

  const load = () => {
    const [start_date, end_date] = lastDays(30, 'YYYY-MM-DD');
    const count = async <Reply,>(ask: Thunk<Promise<Reply | undefined>>, read: (reply: Reply) => Counts) => {
      const reply = await dispatch(ask);
      if (reply) show(read(reply));
      return reply;
    };
    // No tile shows these two yet.
    const unseen = [
      dispatch(getProposalCount()),
      dispatch(getCrossSellData(code, 1, { isBackground: true })),
    ];
    const shown = Promise.all([
      count(getRenewalCount(code), ({ response }) => ({ renewals: response?.data_30_days })),
      dispatch(getLeadsCount()),
      count(getTransactionCount({ partner_code: code, start_date, end_date }), (sold) => ({
        transactions: sold.total_transactions,
        dropOffs: sold.total_proposals,
      })),
      count(getCrossSalesCount({ executive_code: code, start_date, end_date }), (sales) => ({
        customers: sales.customer_count,
      })),
    ]);
    return Promise.all([shown.then((replies) => setIncomplete(replies.includes(undefined))), ...unseen]);
  };
  const begin = useEffectEvent(() => {
    void load();
    reportEvent(Events.CUSTOMER);
  });
  useEffect(() => begin(), []);

  const { refreshControl, refresh } = usePullToRefresh(load);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} refreshControl={refreshControl}>
      <CardView>
        <View style={styles.card}>
          <ZVText size="large" fontType="bold" color={colors.indigo}>
            My Customer
          </ZVText>
          <ZVText size="small" color={colors.hintColor} style={styles.text}>
            Understand your customers to unlock potential business opportunities.
          </ZVText>
          <Grid columns={3} gap={10}>
            {areas.map((area) => (
              <CustomerList
                key={area.name}
                name={area.name}
                image={<IconDisc {...area} size={48} />}
                count={write(area.count && counts[area.count])}
                onClicked={() => open(area)}
              />
            ))}
          </Grid>
          {isIncomplete && <RetryNote text="Some figures did not load." onPress={() => void refresh()} />}
        </View>
      </CardView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F8FAFF' },
  content: { padding: 14 },
  card: { padding: 14 },
  text: { marginTop: 4, marginBottom: 14 },
});
