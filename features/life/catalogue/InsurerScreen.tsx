import { Pressable, StyleSheet } from 'react-native';

import { Grid } from '../../../components/cards/Grid';
import { Loader } from '../../../components/kit/Loader';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVText } from '../../../components/kit/ZVText';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { Image } from '../../../platform/Image';
import { useAppDispatch, useAppSelector } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { getInusranceList } from '../actions/catalogue';
import { LifeHelpFrame } from '../LifeHelpFrame';
import type { LifeInsurer, LifePlan } from '../slices/lifeJounery';

const InsurerView = ({ insurer }: { insurer: LifeInsurer }) => {
  const ownPlans = readRows<LifePlan>(insurer.insurer_plan);
  const plans = `${ownPlans.length} Plans`;
  // The record has no name, only a logo; the plans tell whose they are.
  const names = ownPlans.map(({ product_name }) => product_name).join(', ');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${names} ${plans} View`}
      onPress={() => navigate('InsurerDetails', { queryParams: { item: insurer } })}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      {insurer.insurer_logo ? (
        <Image source={{ uri: insurer.insurer_logo }} resizeMode="contain" style={styles.logo} />
      ) : (
        <ZVText fontType="bold" numberOfLines={3} style={styles.names}>
          {names}
        </ZVText>
      )}
      <ZVText fontType="medium">{plans}</ZVText>
      <ZVText fontType="bold" color={colors.primary}>
        View
      </ZVText>
    </Pressable>
  );
};

/** The life insurers. Those of the last visit show until the answer is there. */
export function InsurerScreen() {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(({ app }) => app.lifeJounery.allInsurancer?.detail?.insurers);
  const insurers = readRows<LifeInsurer>(answer);
  const { isLoading, hasFailed, reload } = useLoad(() => dispatch(getInusranceList()));
  return (
    <LifeHelpFrame above={<Loader isLoading={isLoading} />}>
      <Grid columns={2} gap={12}>
        {insurers.map((insurer, index) => (
          <InsurerView key={insurer.id ?? index} insurer={insurer} />
        ))}
      </Grid>
      {hasFailed && !insurers.length && <RetryNote text="The list did not load." onPress={reload} />}
    </LifeHelpFrame>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: 12,
    gap: 6,
    borderRadius: 14,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  pressed: { opacity: 0.6 },
  names: { textAlign: 'center' },
  logo: { width: 130, height: 70, maxWidth: '100%' },
});
