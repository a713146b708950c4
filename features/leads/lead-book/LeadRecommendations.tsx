import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { useAppDispatch } from '../../../store';
import { usePartner } from '../../../store/partner';
import { formatRecommendationAmount } from '../../../utils/amounts';
import { ZVFirebase } from '../../../utils/analytics';
import { replace, useOwnScreen } from '../../../utils/navigation';
import { downloadRecommendations, shareRecommendations } from '../actions/leads';
import type { LeadRecommendation, RecommendationData } from '../slices/leadsV2';
import { RecommendCard } from './RecommendCard';
import { adviceOf } from './recommendations';

type Amount = number | string | null | undefined;

const rupees = (amount: Amount) => (amount == null ? '' : `₹${formatRecommendationAmount(amount)}`);
const range = (from: Amount, to: Amount) =>
  from == null || to == null ? '' : `${rupees(from)} - ${rupees(to)}`;

type Line = {
  lob: 'health' | 'saving' | 'term';
  title?: string;
  values: Record<string, string>;
};

const linesOf = ({ health, saving, term }: RecommendationData): Line[] => [
  {
    lob: 'health',
    title: 'Health Plan(s)',
    values: {
      'Premium Range': range(health?.premium_min, health?.premium_max),
      'Sum Insured': rupees(health?.sum_insured?.[0]),
    },
  },
  {
    lob: 'saving',
    title: saving?.plan_name,
    values: { Premium: rupees(saving?.premium), 'Maturity Benefits': rupees(saving?.benefit) },
  },
  {
    lob: 'term',
    title: 'Term Plan(s)',
    values: {
      // Here an amount of 0 means that none is known.
      'Premium Range': range(Number(term?.premium_min) || null, Number(term?.premium_max) || null),
      'Sum Assured': rupees(term?.sum_insured),
    },
  },
];

type Params = { lead?: LeadRecommendation; customerName?: string } | undefined;

/** What to offer a lead. */
export function LeadRecommendations() {
  const { lead, customerName } = useRoute<RouteProp<{ LeadRecommendations: Params }>>().params ?? {};
  const user = usePartner();
  const dispatch = useAppDispatch();
  const screen = useOwnScreen();
  const advice = adviceOf(lead?.recommendation_data);
  const { telwa_id } = advice;

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {linesOf(advice).map(({ lob, title, values }) => {
        const plan = advice[lob];
        return (
          plan && (
            <RecommendCard
              key={lob}
              title={title}
              statusId={plan.zv_pellar_lead_status}
              values={values}
              insurer={plan.insurer}
              hasReport={!!telwa_id}
              onShare={() => {
                void dispatch(shareRecommendations(telwa_id!, customerName, lob, lead?.id));
                ZVFirebase.shootEvent(Events.LEADS_RECOMMENDATION_SHARE, { lob });
              }}
              onDownload={() => {
                void dispatch(downloadRecommendations(telwa_id!, lob, lead?.id));
                ZVFirebase.shootEvent(Events.LEADS_RECOMMENDATION_DOWNLOAD, { lob });
              }}
            />
          )
        );
      })}
      {user?.pos_certified === '0' && user.pos_life_certified === false && (
        <ZVText size="small" color={colors.hintColor} style={styles.note}>
          {'*Note- Complete your life '}
          <ZVText
            accessibilityRole="link"
            size="small"
            color={colors.accent}
            style={styles.link}
            onPress={() => replace('KycUploadDocStack')}
          >
            POSP Certification
          </ZVText>
          {' to be eligible for selling life insurance policies.'}
        </ZVText>
      )}
      <ZVTouchButton value="Okay" onPress={() => screen.close()} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 12, gap: 8 },
  note: { marginHorizontal: 6 },
  link: { textDecorationLine: 'underline' },
});
