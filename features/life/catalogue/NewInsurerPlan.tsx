import { View } from 'react-native';

import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVText } from '../../../components/kit/ZVText';
import { useAppDispatch } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { similarPlanList } from '../actions/catalogue';
import { LifeHelpFrame } from '../LifeHelpFrame';
import type { LifePlan } from '../slices/lifeJounery';
import { PlanRow } from './PlanRow';
import { useItem } from './useItem';

function SimilarPlans({ plan: { product_id, product_type } }: { plan: LifePlan }) {
  const dispatch = useAppDispatch();
  const { reply, hasFailed, reload } = useLoad(() => dispatch(similarPlanList(product_id, product_type)));
  const plans = readRows<LifePlan>(reply?.detail?.similar_plan);
  return (
    <LifeHelpFrame>
      <ZVText accessibilityRole="header" size="large" fontType="bold">
        Similar Plans
      </ZVText>
      {hasFailed && <RetryNote text="The plans did not load." onPress={reload} />}
      {reply && !plans.length && <PlainEmptyMessage />}
      <View>
        {plans.map((item, index) => (
          <PlanRow
            key={item.id ?? index}
            name={item.product_name}
            onPress={() => navigate('InsurerPlan', { queryParams: { item } })}
          />
        ))}
      </View>
    </LifeHelpFrame>
  );
}

/** What else a customer could take in place of a plan. */
export function NewInsurerPlan() {
  const plan = useItem<LifePlan>();
  return plan ? <SimilarPlans key={plan.product_id} plan={plan} /> : <PlainEmptyMessage />;
}
