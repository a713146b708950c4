import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Plane } from '../../../components/Layers';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { Photo } from '../../../components/pictures/Photo';
import { useTurn } from '../../../components/turn';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { staticUrl } from '../../../config/staticUrl';
import { appVersion } from '../../../platform/device';
import { logout } from '../../../services/logout';
import { checkNewUpdateForApp } from '../../../services/storeUpdate';
import { useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { fullName } from '../../../utils/names';
import { navigate } from '../../../utils/navigation';
import { isIOS } from '../../../utils/platform';
import { codeLine } from './partner';

const openWebView = (title: string, url: string) => () =>
  navigate('WebView', { title, url, showMenu: false });

const pages: { name: string; icon: IconName; open: () => void }[] = [
  { name: 'FAQ', icon: 'help-outline', open: openWebView('FAQ', staticUrl.FAQ) },
  { name: 'Privacy', icon: 'lock-outline', open: openWebView('Privacy Policy', staticUrl.PRIVACY_POLICY) },
  {
    name: 'Terms & Conditions',
    icon: 'description',
    open: openWebView('Terms of Use', staticUrl.TERMS_CONDITION),
  },
  { name: 'About Us', icon: 'info-outline', open: openWebView('About Us', staticUrl.ABOUT_US) },
];

/** What the drawer shows: the partner, the app's public pages, the way out and the app's version. */
export function CustomDrawerItems({ closeDrawer }: { closeDrawer: () => void }) {
  const isOpen = useDrawerStatus() === 'open';
  useTurn(isOpen); // a pop-up that comes late waits
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    if (!isIOS) void checkNewUpdateForApp();
  }, []);

  const closing = (action: () => void) => () => {
    closeDrawer();
    action();
  };
  const funcationLogout = () => {
    setLeaving(true);
    void logout().finally(() => setLeaving(false));
  };
  return (
    <Plane isCovered={!isOpen} takesFocus style={styles.drawer}>
      <ScrollView contentContainerStyle={styles.content}>
        <ProfileCard onPress={closing(() => navigate('ProfileScreen'))} />
        {pages.map(({ name, icon, open }) => (
          <Row key={name} name={name} icon={icon} onPress={closing(open)} />
        ))}
        <Row name="Log Out" icon="logout" onPress={closing(funcationLogout)} />
      </ScrollView>
      <ZVText
        fontType="medium"
        size="small"
        color={appConfig.debug ? '#0096FF' : '#ee8022'}
        style={styles.version}
      >
        {`${appConfig.debug ? 'Debug ' : ''}Version  ${appVersion}`}
      </ZVText>
      <ZVActivityIndicator isLoading={isLeaving} />
    </Plane>
  );
}

function ProfileCard({ onPress }: { onPress: () => void }) {
  const partner = usePartner();
  const code = codeLine(partner);
  const name = fullName(partner);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={['Profile', name, partner?.email, code].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <ProfilePicture />
      <ZVImage name="chevron-right" color={colors.primary} />
      <View style={styles.lines}>
        <ZVText fontType="bold" color={colors.indigo}>
          {name}
        </ZVText>
        <ZVText size="small">{partner?.email}</ZVText>
        {code && (
          <ZVText fontType="medium" size="small">
            {code}
          </ZVText>
        )}
      </View>
    </Pressable>
  );
}

function ProfilePicture() {
  const uri = useAppSelector((state) => state.app.profile.user?.data?.userprofile?.image);
  return (
    <Photo uri={uri} size={PICTURE}>
      <IconDisc icon="person" size={PICTURE} color={colors.white} background={colors.skyBlue} />
    </Photo>
  );
}

const Row = ({ name, icon, onPress }: { name: string; icon: IconName; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <IconDisc icon={icon} size={36} color={colors.primaryDark} background="#FFF1E5" />
    <ZVText fontType="medium" style={styles.label}>
      {name}
    </ZVText>
  </Pressable>
);

const PICTURE = 56;
const styles = StyleSheet.create({
  drawer: { flex: 1 },
  content: { padding: 12 },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 12,
    marginBottom: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#D3DFFF',
    backgroundColor: '#F8FAFF',
  },
  lines: { width: '100%', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 56, paddingHorizontal: 8 },
  label: { flex: 1 },
  pressed: { opacity: 0.5 },
  version: { padding: 14, textAlign: 'center' },
});
