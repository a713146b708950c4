import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { share } from '../../../platform/share';
import { downloadFile } from '../../../services/downloads';
import { useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { useOwnScreen } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { riderList } from '../actions/catalogue';
import { LifeHelpFrame } from '../LifeHelpFrame';
import type { LifePlan, RiderFeatureItem, RidersReply } from '../slices/lifeJounery';
import { PlanActions, type PlanAction } from './PlanActions';
import { PlanRow } from './PlanRow';
import { useItem } from './useItem';

function download(url: string | null | undefined, event: string) {
  void downloadFile(url);
  ZVFirebase.shootEvent(event);
}

function openCriteria({ product_id }: LifePlan) {
  const id = encodeURIComponent(product_id ?? '');
  const url = id && `${appConfig.host.lifejourney.url}get_product_details?product_id=${id}`;
  download(url, Events.LIFE_ELIGIBILITY_CRITERRIA);
}

function shareBrochure(url: string) {
  void share({ title: '', message: 'Hi,\nHere you Go!', url });
  ZVFirebase.shootEvent(Events.LIFE_TERM_SHARE_ACTION);
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardView>
    <View style={styles.card}>
      <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
        {title}
      </ZVText>
      {children}
    </View>
  </CardView>
);

function Plan({ plan }: { plan: LifePlan }) {
  const { product_id, product_name, product_brochure } = plan;
  const dispatch = useAppDispatch();
  const screen = useOwnScreen();
  const { reply, hasFailed, reload } = useLoad<RidersReply>(async () =>
    product_id ? dispatch(riderList(product_id)) : {},
  );

  const openSimilar = () => {
    screen.replace('NewInsurerPlan', { queryParams: { queryParams: { item: plan } } });
    ZVFirebase.shootEvent(Events.LIFE_TERM_SIMILER_PLAN_ACTION);
  };
  const ofBrochure: PlanAction[] = product_brochure
    ? [
        {
          label: 'Download brochure',
          icon: 'file-download',
          onPress: () => download(product_brochure, Events.LIFE_TERM_DOWNLOAD_ACTION),
        },
        { label: 'Share brochure', icon: 'share', onPress: () => shareBrochure(product_brochure) },
      ]
    : [];
  const actions: PlanAction[] = [
    ...ofBrochure,
    { label: 'Similar plans', icon: 'format-list-bulleted', onPress: openSimilar },
  ];

  return (
    <LifeHelpFrame above={<PlanActions actions={actions} />}>
      <View style={styles.head}>
        <IconDisc icon="umbrella" size={40} color={colors.accent} background="#D3DFFF" />
        <ZVText size="large" fontType="bold" style={styles.name}>
          {product_name}
        </ZVText>
      </View>
      <Section title="Eligibility">
        <ZVText>Before buying, Please check</ZVText>
        <ZVTouchButton
          buttonType="solid"
          value="Eligibility Criteria"
          marginHorizontal={0}
          onPress={() => openCriteria(plan)}
        />
      </Section>
      {hasFailed && <RetryNote text="The riders and features did not load." onPress={reload} />}
      <Section title="Rider">
        {readRows<RiderFeatureItem>(reply?.detail?.riders).map((rider, index) => (
          <PlanRow
            key={rider.id ?? index}
            name={rider.name}
            onPress={() => download(rider.product_brochure, Events.LIFE_RIDE_PLAN_BROCHURE_DOWNLOAD)}
          />
        ))}
      </Section>
      <Section title="Features">
        {readRows<RiderFeatureItem>(reply?.detail?.features).map((feature, index) => (
          <PlanRow key={feature.id ?? index} name={feature.name} />
        ))}
      </Section>
      <View style={styles.end} />
    </LifeHelpFrame>
  );
}

/** A plan with its documents, riders and features. */
export function InsurerPlanDetails() {
  const plan = useItem<LifePlan>();
  // Another plan begins anew, so that nothing of the last one stays.
  return plan ? <Plan key={plan.product_id} plan={plan} /> : <PlainEmptyMessage />;
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  card: { padding: 16, gap: 8 },
  // So that the last row can be scrolled clear of the floating button.
  end: { height: 84 },
});
