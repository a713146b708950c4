import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { usePullToRefresh } from '../../../components/kit/usePullToRefresh';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Photo } from '../../../components/pictures/Photo';
import { Tabs, TabStrip, useBackToFirst } from '../../../components/Tabs';
import { colors } from '../../../config/colors';
import { KeyboardScroll, type ScrollHandle } from '../../../platform/KeyboardScroll';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { fullName } from '../../../utils/names';
import { fetchUserConsentStatus, POS_DOCUMENTS } from '../../home/actions/feature';
import { GetAmsUserDetails } from '../actions/ams';
import { GetBankDetails, GetUserDetails } from '../actions/profile';
import { BasicDetails } from './BasicDetails';
import { BusinessDetails } from './BusinessDetails';
import { ChangePassword } from './ChangePassword';
import { ContactDetails } from './ContactDetails';
import { KycDetails } from './KycDetails';

const pages = [
  { key: 'BasicDetails', title: 'Basic\nDetails', icon: 'person', Page: BasicDetails },
  { key: 'KycDetails', title: 'KYC\nDetails', icon: 'badge', Page: KycDetails },
  { key: 'BusinessDetails', title: 'Business\nDetails', icon: 'business-center', Page: BusinessDetails },
  { key: 'ContactDetails', title: 'Contact\nDetails', icon: 'contact-phone', Page: ContactDetails },
] as const;

/** What is on record about the partner, and the ways to correct it. */
export function ProfileScreen() {
  const dispatch = useAppDispatch();
  const executive = usePartner()?.executive;
  const isLoading = useAppSelector((state) => state.app.ams.isLoading);
  const [index, setIndex] = useState(0);
  const [isPasswordPopUpActive, setPasswordPopUpActive] = useState(false);
  const page = useRef<ScrollHandle>(null);
  useBackToFirst(index, setIndex);

  const load = () => {
    const partner = dispatch(GetUserDetails());
    const account = dispatch(GetAmsUserDetails());
    void dispatch(GetBankDetails(executive));
    void dispatch(fetchUserConsentStatus(POS_DOCUMENTS));
    return { partner, account };
  };
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);
  const { refreshControl } = usePullToRefresh(() => {
    const { partner, account } = load();
    void account.then((answer) => answer && page.current?.scrollTo({ y: 0, animated: false }));
    return partner;
  });

  return (
    <KeyboardScroll
      ref={(view) => void (page.current = view)}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      refreshControl={refreshControl}
    >
      <ZVActivityIndicator isLoading={isLoading} />
      <HeaderCard changePassword={() => setPasswordPopUpActive(true)} />
      <View style={styles.pages}>
        <Tabs
          navigationState={{ index, routes: [...pages] }}
          onIndexChange={setIndex}
          routeMap={({ Page }) => <Page />}
          commonOptions={{
            label: ({ route, focused }) => (
              <View style={styles.tab}>
                <IconDisc
                  icon={route.icon}
                  size={45}
                  color={focused ? colors.white : colors.hintColor}
                  background={focused ? colors.primary : colors.smoke}
                />
                <ZVText
                  size="small"
                  fontType="medium"
                  color={focused ? colors.primary : colors.textColor}
                  style={styles.title}
                >
                  {route.title}
                </ZVText>
              </View>
            ),
          }}
          renderTabBar={(props) => <TabStrip {...props} style={styles.strip} renderIndicator={() => null} />}
        />
      </View>
      <ChangePassword
        modalVisibleShow={isPasswordPopUpActive}
        closeModel={() => setPasswordPopUpActive(false)}
      />
    </KeyboardScroll>
  );
}

function HeaderCard({ changePassword }: { changePassword: () => void }) {
  const partner = useAppSelector((state) => state.app.profile.user.data);
  const name = fullName(partner);
  return (
    <CardView style={styles.header}>
      <View style={styles.partner}>
        <Photo uri={partner?.userprofile?.image} size={PHOTO}>
          <View style={styles.letter}>
            <ZVText fontType="bold" color={colors.white} style={styles.initial}>
              {name.charAt(0)}
            </ZVText>
          </View>
        </Photo>
        <View style={styles.lines}>
          <ZVText fontType="bold" color={colors.indigo} style={styles.name}>
            {name}
          </ZVText>
          <ZVText style={styles.phone}>{String(partner?.mobile ?? '')}</ZVText>
          <ZVText style={styles.code}>{String(partner?.executive_code ?? '')}</ZVText>
        </View>
      </View>
      <View style={styles.button}>
        <ZVButton value="Change Password" buttonType="wired" onPress={changePassword} />
      </View>
    </CardView>
  );
}

const PHOTO = 60;

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F1F5FB' },
  header: { margin: 14, marginBottom: 20 },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, paddingBottom: 8 },
  button: { paddingBottom: 10 },
  letter: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: PHOTO / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.skyBlue,
  },
  initial: { fontSize: 26 },
  lines: { flex: 1, gap: 2 },
  name: { fontSize: 15 },
  phone: { fontSize: 13 },
  code: { fontSize: 11 },
  // A pager has no height of its own.
  pages: { height: 1150 },
  strip: { backgroundColor: 'transparent', elevation: 0, boxShadow: 'none' },
  tab: { alignItems: 'center', gap: 4 },
  title: { textAlign: 'center' },
});
