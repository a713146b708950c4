import { memo, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { Cells, Line, ListCard, Rule } from '../../../components/cards/ListCard';
import { NoDataFound } from '../../../components/cards/NoDataFound';
import { Dropdown } from '../../../components/kit/Dropdown';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { SearchBox } from '../../../components/list-picker/SearchBox';
import { PagedList } from '../../../components/list/PagedList';
import { usePager } from '../../../components/list/pager';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { type ClaimRecord, getClaim, getClaimStatusList, getSearchList } from '../actions/claims';
import type { ClaimFigures } from '../slices/helpdesk';

/** Open and closed claims alike. */
const STATUS = 'both';
const statuses = ['Open', 'Closed', 'Both'].map((label, index) => ({ label, id: String(index + 1) }));
const FORBIDDEN = /[`~,.<>;':"/[\]|{}()=_+-]/;

const PercentCard = ({ title, percentage }: { title: string; percentage: string }) => (
  <CardView style={styles.figure}>
    <View style={styles.figureText}>
      <ZVText size="large" fontType="bold">
        {percentage}
      </ZVText>
      <ZVText size="small" fontType="bold">
        {title}
      </ZVText>
    </View>
  </CardView>
);

function Figures({ figures = {} }: { figures?: Partial<ClaimFigures> }) {
  const { settlement_ratio: ratio, disbursed_amount: amount, avg_closure_time: days } = figures;
  const { total_settled_claims: settled, total_claims: all } = figures;
  const counts = settled != null && all != null ? ` (${settled}/${all})` : '';
  return (
    <View style={styles.figures}>
      <PercentCard title="Settlement Ratio" percentage={ratio ? `${ratio}%${counts}` : '0%'} />
      <PercentCard title="Amount Disbursed" percentage={amount ? `₹ ${amount} ` : '0%'} />
      <PercentCard title="Average Closure Time" percentage={days ? `${days} Days` : '0%'} />
    </View>
  );
}

type ViewProps = { claim: ClaimRecord; expanded: boolean; onPress: (claim: ClaimRecord) => void };

const ClaimView = memo(function ClaimView({ claim, expanded, onPress }: ViewProps) {
  return (
    <ListCard>
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        disabled={expanded}
        style={styles.row}
        onPress={() => onPress(claim)}
      >
        <View style={styles.grows}>
          <Line label="Policy No:" value={claim.policy_no} />
          <Line label="Claim Status:" value={claim.claim_status} />
        </View>
        <ZVImage name={expanded ? 'remove' : 'add'} size={24} color={colors.primary} />
      </Pressable>
      {expanded && (
        <>
          <Rule />
          <Cells values={{ 'Raised On': claim.claim_registered_date, 'Claim Number': claim.claim_no }} />
          <Rule />
          <Cells
            values={{ 'Insurer Name': claim.insurer_name, 'Insured Name': claim.insured_customer_name }}
          />
          <Rule />
          <Cells values={{ 'Claim Amount': claim.claim_amount, Product: claim.product_name }} />
        </>
      )}
    </ListCard>
  );
});

const empty = <NoDataFound message="No data found" />;

/** The partner's insurance claims and how they went. No route leads here yet. */
export function RaisedClaimScreen() {
  const dispatch = useAppDispatch();
  const [figures, setFigures] = useState<ClaimFigures>();
  const [text, setText] = useState('');
  const [status, setStatus] = useState<string>();
  const [opened, setOpened] = useState<ClaimRecord>();
  const { pager, ...shown } = usePager<ClaimRecord, string>(async (sought, page) => {
    const reply = await dispatch(
      sought ? getSearchList(STATUS, page, sought) : getClaimStatusList(STATUS, page),
    );
    return reply && { rows: reply.response, hasMore: !sought && !!reply.next_page };
  });

  const loadFigures = () => void dispatch(getClaim()).then((answer) => answer && setFigures(answer));
  const begin = useEffectEvent(() => {
    loadFigures();
    void pager.load('');
  });
  useEffect(() => begin(), []);

  const search = (typed: string) => {
    setText(typed);
    if (FORBIDDEN.test(typed)) alert('', 'Special characters not allowed');
    else if (typed.length > 2 || (!typed && !pager.isAsked(''))) void pager.load(typed);
  };
  const renderRow = useCallback(
    (claim: ClaimRecord) => <ClaimView claim={claim} expanded={claim === opened} onPress={setOpened} />,
    [opened],
  );

  return (
    <View style={styles.screen}>
      <Figures figures={figures} />
      <View style={styles.row}>
        <View style={styles.grows}>
          <SearchBox placeholder="Search" text={text} onChangeText={search} />
        </View>
        <Dropdown
          placeholder="Status"
          data={statuses}
          labelField="label"
          valueField="id"
          value={status}
          onChange={({ id }) => setStatus(id)}
          style={styles.status}
          selectedTextStyle={styles.statusText}
        />
      </View>
      <PagedList
        {...shown}
        hasMore={shown.hasMore && !text}
        pager={pager}
        renderRow={renderRow}
        onRefresh={() => {
          loadFigures();
          void pager.reload('refresh');
        }}
        empty={empty}
        hasMoreButton
        showsLoading
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grows: { flex: 1 },
  status: {
    width: 120,
    height: 46,
    marginTop: 8,
    marginRight: 12,
    paddingHorizontal: 14,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: '#D3DFFF',
  },
  statusText: { fontSize: 14, fontFamily: fonts.montserratMedium, color: colors.textColor },
  figures: { flexDirection: 'row', gap: 8, paddingHorizontal: 12 },
  figure: { flex: 1 },
  figureText: { minHeight: 90, padding: 10, gap: 6 },
});
