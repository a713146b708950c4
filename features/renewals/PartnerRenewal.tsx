import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { blue, green, orange } from '../../components/cards/Tiles';
import { TextLink } from '../../components/kit/TextLink';
import { ZVText } from '../../components/kit/ZVText';
import { IconDisc } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { staticUrl } from '../../config/staticUrl';
import { useAppSelector } from '../../store';
import { retunAmountForamte } from '../../utils/amounts';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';

const PRODUCTS = [
  {
    product: 'health',
    label: 'Health Renewals',
    icon: { icon: 'favorite', ...green },
    screen: 'HealthRenewalScreen',
    event: Events.POTENTIAL_EARNING_HEALTH_RENEWAL,
  },
  {
    product: 'life',
    label: 'Life Renewals',
    icon: { icon: 'umbrella', ...blue },
    screen: 'LifeRenewalsScreen',
    event: Events.POTENTIAL_EARNING_LIFE_RENEWAL,
  },
  {
    product: 'motor',
    label: 'Motor Renewals',
    icon: { icon: 'directions-car', ...orange },
    screen: 'RenewalsScreen',
    event: Events.POTENTIAL_EARNING_MOROT_RENEWAL,
  },
] as const;

const write = (amount?: number | string) => `₹ ${retunAmountForamte(amount ?? 0)}`;

const openTerms = () =>
  navigate('WebView', { url: staticUrl.ZV_TERMS_CONDITION, title: 'Terms and Conditions' });

/** What the partner can earn by renewals, in all and by product. */
export function PartnerRenewal() {
  const earnings = useAppSelector(({ app }) => app.feature.partnerRenewal.result);
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <View style={styles.total}>
        <ZVText fontType="bold" color={colors.indigo} style={styles.sum}>
          {write(earnings?.all_prodcuts_renewals_sum)}
        </ZVText>
        <ZVText fontType="medium">
          POTENTIAL EARNING
          <ZVText size="large">*</ZVText>
          {' FROM '}
          <ZVText fontType="bold" color={colors.primary}>
            RENEWALS
          </ZVText>
        </ZVText>
        <View style={styles.terms}>
          <TextLink label="*T&C" onPress={openTerms} />
        </View>
      </View>
      <View style={styles.sheet}>
        {PRODUCTS.map(({ product, label, icon, screen, event }, index) => (
          <Fragment key={product}>
            {index > 0 && <View style={styles.rule} />}
            <Pressable
              accessibilityRole="button"
              onPress={() => {
                navigate(screen);
                ZVFirebase.shootEvent(event);
              }}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <IconDisc {...icon} size={35} />
              <ZVText fontType="medium" style={styles.label}>
                {label}
              </ZVText>
              <View style={styles.pill}>
                <ZVText fontType="bold" color={colors.indigo}>
                  {write(earnings?.[product]?.renewals_sum)}
                </ZVText>
              </View>
            </Pressable>
          </Fragment>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  total: { flex: 2, minHeight: 180, alignItems: 'center', justifyContent: 'center', gap: 8 },
  sum: { fontSize: 32, lineHeight: 40 },
  terms: { width: '90%', alignItems: 'flex-end' },
  sheet: { flex: 3, padding: 20, borderTopLeftRadius: 60, backgroundColor: colors.white },
  rule: { borderBottomWidth: 1, borderStyle: 'dotted', borderColor: colors.lightgray },
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
  pill: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 20, backgroundColor: '#E9EFFC' },
});
