import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { usePullToRefresh } from '../../../components/kit/usePullToRefresh';
import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { appConfig } from '../../../config/appConfig';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { Gradient } from '../../../platform/Gradient';
import { downloadFile } from '../../../services/downloads';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { GetUserDetails } from '../../account/actions/profile';

const { POS_LIFE_INSURANCE, POS_GENERAL_INSURANCE } = appConfig.staticUrl;

/** The courses and their certificates: what each opens, and the events of its buttons. */
const courses = {
  Life: {
    title: 'Life Insurance',
    url: POS_LIFE_INSURANCE,
    start: [Events.START_LIFE_POS_TRAINING],
    download: [Events.PT_START_COURSE_LI, Events.DOWNLOAD_LIFE_POS_CERTIFICATE],
  },
  General: {
    title: 'General Insurance',
    url: POS_GENERAL_INSURANCE,
    start: [Events.PT_START_COURSE_GI, Events.START_GENERAL_POS_TRAINING],
    download: [Events.DOWNLOAD_GENERAL_POS_CERTIFICATE],
  },
};
type Kind = keyof typeof courses;
/** These tell who the partner is. */
const PERSONAL: string[] = [Events.PT_START_COURSE_LI, Events.PT_START_COURSE_GI];

/** The two courses that a partner needs before he may sell, and their certificates. */
export function CertificationScreen() {
  const dispatch = useAppDispatch();
  const user = usePartner();
  const profile = useAppSelector(({ app }) => app.profile.user.data);
  // The stored profile may be older than the sign-in; once it has been read anew it decides.
  const [atOpening] = useState(profile);
  const partner = profile && profile !== atOpening ? profile : user;
  const { refreshControl } = usePullToRefresh(() => dispatch(GetUserDetails()));

  const report = (events: string[]) => {
    const personal = { userId: user?.executive_code, phoneNo: user?.mobile };
    for (const event of events) ZVFirebase.shootEvent(event, PERSONAL.includes(event) ? personal : undefined);
  };
  const startTraining = (kind: Kind) => {
    const { title, url, start } = courses[kind];
    report(start);
    navigate('WebView', { url, title, showMenu: false, disableReload: true });
  };
  const downloadPOSPdf = (kind: Kind, certificate: string) => {
    report(courses[kind].download);
    void downloadFile(certificate);
  };
  const drawButtons = (kind: Kind, isCertified: boolean, certificate?: string) =>
    isCertified ? (
      <View style={styles.buttons}>
        {certificate ? (
          <Pill label="DOWNLOAD" isWhite onPress={() => downloadPOSPdf(kind, certificate)} />
        ) : (
          <View />
        )}
        <Pill label="COMPLETE" />
      </View>
    ) : (
      <View style={[styles.buttons, styles.start]}>
        <Pill label="START COURSE" onPress={() => startTraining(kind)} />
      </View>
    );

  const { life_pos_certificate: life, general_pos_certificate: general } = partner?.user_documents ?? {};
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} refreshControl={refreshControl}>
      <Picture title="Life insurance" text="POS certification course" icon="favorite" ground={BLUE}>
        {drawButtons('Life', partner?.pos_life_certified === true, life?.file)}
      </Picture>
      <Picture title="General insurance" text="POS certification course" icon="directions-car" ground={GREEN}>
        {drawButtons('General', String(partner?.pos_certified || '0') !== '0', general?.file)}
      </Picture>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigate('BrochureScreen')}
        style={({ pressed }) => [styles.material, pressed && styles.pressed]}
      >
        <Picture title="Study material" text="The products' brochures" icon="menu-book" ground={ORANGE} />
      </Pressable>
    </ScrollView>
  );
}

type PillProps = { label: string; isWhite?: boolean; onPress?: () => void };

/** Without `onPress` it only tells how things stand. */
const Pill = ({ label, isWhite = false, onPress }: PillProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    hitSlop={6}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, isWhite && styles.white, pressed && styles.pressed]}
  >
    <ZVText size="small" fontType="bold" color={isWhite ? colors.activeButton : colors.white}>
      {label}
    </ZVText>
  </Pressable>
);

type PictureProps = {
  title: string;
  text: string;
  icon: GlyphName;
  ground: readonly [string, string];
  children?: ReactNode;
};

const Picture = ({ title, text, icon, ground, children }: PictureProps) => (
  <Gradient colors={ground} to="bottom right" style={styles.picture}>
    <View style={styles.drawing}>
      <ZVImage name={icon} size={150} color="#FFFFFF40" />
    </View>
    <ZVText size="xLarge" fontType="bold" color={colors.white}>
      {title}
    </ZVText>
    <ZVText fontType="medium" color={colors.white}>
      {text}
    </ZVText>
    {children}
  </Gradient>
);

const BLUE = ['#175CBE', '#46BDF4'] as const;
const GREEN = ['#0B7A6F', '#53C6C0'] as const;
const ORANGE = ['#F27F21', '#FFB171'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: 20 },
  picture: { height: 200, marginBottom: 20, padding: 20, overflow: 'hidden' },
  drawing: { position: 'absolute', right: 10, top: 10 },
  buttons: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  start: { justifyContent: 'flex-end' },
  pill: {
    minHeight: 34,
    paddingHorizontal: 18,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.activeButton,
  },
  white: { backgroundColor: colors.white },
  pressed: { opacity: 0.8 },
  material: { marginHorizontal: 10 },
});
