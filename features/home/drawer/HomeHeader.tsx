import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVImage, type GlyphName } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { badgeText, codeLine, headerName } from './partner';

type ActionProps = {
  icon: GlyphName;
  label: string;
  size?: number;
  onPress: () => void;
  children?: ReactNode;
};

const ActionItem = ({ icon, label, size = 24, onPress, children }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <ZVImage name={icon} size={size} color={colors.indigo} />
    {children}
  </Pressable>
);

/** The bar above the bottom tabs: who is signed in, the way to the drawer, and three pages he often needs. */
export function HomeHeader({ openDrawer }: { openDrawer: () => void }) {
  const partner = usePartner();
  const unread = useAppSelector((state) => state.common.notificationCount?.unread_count);
  const code = codeLine(partner);
  const badge = badgeText(unread);
  const open = (event: string, route: string) => () => {
    ZVFirebase.shootEvent(event, { username: partner?.executive_code });
    navigate(route);
  };
  return (
    <View style={styles.bar}>
      <ActionItem icon="menu" size={33} label="Menu" onPress={openDrawer} />
      <View style={styles.title}>
        <ZVText fontType="bold" size="small" color={colors.indigo} numberOfLines={1}>
          {headerName(partner)}
        </ZVText>
        {code && (
          <ZVText fontType="medium" size="small" numberOfLines={1}>
            {code}
          </ZVText>
        )}
      </View>
      <ActionItem icon="qr-code-2" label="My QR code" onPress={open(Events.MY_QR_CODE, 'MyQRCode')} />
      <ActionItem
        icon="phone-in-talk"
        label="Support contacts"
        onPress={open(Events.CALL_TO_MANAGER, 'CallToManager')}
      />
      <ActionItem
        icon="notifications-none"
        label={badge ? `Notifications, ${badge} unread` : 'Notifications'}
        onPress={open(Events.NOTIFICATION, 'Notification')}
      >
        {badge && (
          <View style={styles.badge}>
            <ZVText fontType="bold" color={colors.white} style={styles.count}>
              {badge}
            </ZVText>
          </View>
        )}
      </ActionItem>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 2,
    backgroundColor: colors.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D3DFFF',
  },
  action: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: { flex: 1, paddingLeft: 2 },
  badge: {
    position: 'absolute',
    top: 3,
    right: 2,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryDark,
  },
  count: { fontSize: 9.5 },
});
