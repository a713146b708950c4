import { StyleSheet, View } from 'react-native';

import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { Dots } from '../../../components/pictures/Dots';
import { Events } from '../../../config/events';
import { Image } from '../../../platform/Image';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { LifeHelpFrame } from '../LifeHelpFrame';
import type { LifeInsurer, LifePlan } from '../slices/lifeJounery';
import { PlanRow } from './PlanRow';
import { useItem } from './useItem';

function openPlan(item: LifePlan) {
  navigate('InsurerPlan', { queryParams: { item } });
  ZVFirebase.shootEvent(Events.LIFE_VIEW_PLAN);
}

const Decoration = () => (
  <View style={styles.corner}>
    <Dots size={120} />
  </View>
);

/** What an insurer sells at present. */
export function InsurerDetails() {
  const insurer = useItem<LifeInsurer>();
  if (!insurer) return <PlainEmptyMessage />;
  const plans = readRows<LifePlan>(insurer.insurer_plan).filter((plan) => plan.is_product_active === true);
  return (
    <LifeHelpFrame behind={<Decoration />}>
      {!!insurer.insurer_logo && (
        <Image source={{ uri: insurer.insurer_logo }} resizeMode="contain" style={styles.logo} />
      )}
      <View>
        {plans.map((plan, index) => (
          <PlanRow
            key={plan.id ?? index}
            name={plan.product_name}
            isOneLine
            isPos={plan.is_pos}
            onPress={() => openPlan(plan)}
          />
        ))}
      </View>
    </LifeHelpFrame>
  );
}

const styles = StyleSheet.create({
  logo: { width: 140, height: 80, alignSelf: 'center' },
  corner: { position: 'absolute', right: 0, bottom: 0 },
});
