import type { IconName } from '../../components/pictures/IconDisc';
import { colors } from '../../config/colors';
import { Events } from '../../config/events';
import { staticUrl } from '../../config/staticUrl';
import { getWebParamForHealthOrvel, getWebParamForOrvel } from '../../services/webJourneys';
import { navigate, replace } from '../../utils/navigation';
import { isIOS } from '../../utils/platform';
import { clickMessage, openAutoLoan, openLifeInsurance, openPayoutGrid } from './journeys';

export type HomeTile = {
  /** The label; a line break in it counts. */
  name: string;
  icon: IconName;
  color: string;
  isNew?: boolean;
  /** Sold with the certificate for life insurance. */
  isLife?: boolean;
  event: string;
  open: () => void;
};

const red = '#E8505B';
const green = '#20A36B';
const violet = '#8A63D2';
const teal = '#159A9C';

export const insuranceTiles: HomeTile[] = [
  {
    name: 'Motor',
    icon: 'directions-car',
    color: colors.primary,
    event: Events.HOME_INSURANCE_MOTOR,
    open: () => navigate('WebView', getWebParamForOrvel('Motor Insurance', staticUrl.ORVEL_MOTOR_INSURANCE)),
  },
  {
    name: 'Health',
    icon: 'favorite',
    color: green,
    event: Events.HOME_INSURANCE_HEALTH_ORVEL,
    open: () =>
      navigate('WebView', getWebParamForHealthOrvel('Health Insurance', staticUrl.ORVEL_HEALTH_INSURANCE)),
  },
  {
    name: 'Life',
    icon: 'umbrella',
    color: colors.accent,
    isLife: true,
    event: Events.HOME_INSURANCE_LIFE_HALVERN,
    open: openLifeInsurance,
  },
];

export const trivonaTiles: HomeTile[] = [
  {
    name: 'ZV\nHealth',
    icon: 'health-and-safety',
    color: green,
    event: Events.HOME_TRIVONA_ZV_HEALTH,
    open: () => navigate('PaymentView', { title: 'ZV Health' }),
  },
  {
    name: 'ZV\nKestro',
    icon: 'car-rental',
    color: colors.primary,
    event: Events.HOME_TRIVONA_ZV_AUTO_LOANS,
    open: openAutoLoan,
  },
  {
    name: 'ZV\nCards',
    icon: 'credit-card',
    color: violet,
    event: Events.HOME_TRIVONA_ZV_CARDS,
    open: () => navigate('PaymentView', { title: 'ZV Cards' }),
  },
];

const screen = (name: string, params?: object) => () => navigate(name, params);

/** All but the switch for instant payouts, which has a state. */
export const featureTiles: HomeTile[] = [
  {
    name: 'Offline Policy',
    icon: 'description',
    color: colors.primary,
    event: Events.HOME_OFFLINE_POLICY,
    open: screen('OfflineMain'),
  },
  {
    name: 'Passbook',
    icon: 'account-balance-wallet',
    color: green,
    event: Events.HOME_FEATURES_PASSBOOK,
    open: screen('Passbook'),
  },
  {
    name: 'My Meetings',
    icon: 'video-call',
    color: colors.accent,
    event: Events.HOME_FEATURES_IMEETING,
    open: () => isIOS || void clickMessage(),
  },
  {
    name: 'NCB/PYP\nRecovery',
    icon: 'history',
    color: violet,
    event: Events.HOME_FEATURES_NCB_RECOVERY,
    open: screen('NCBScreen'),
  },
  {
    name: 'Claims',
    icon: 'fact-check',
    color: red,
    event: Events.HOME_FEATURES_CLAIMS,
    open: screen('WebView', { title: 'Claim Support', url: staticUrl.INSURE_CONTACT, showMenu: false }),
  },
  {
    name: 'Advisor\nConnect',
    icon: 'groups',
    color: teal,
    event: Events.HOME_FEATURES_ADVISOR_CONNECT,
    open: screen('AdvisorScreen'),
  },
  {
    name: 'Genuine\nPolicy Checker',
    icon: 'verified-user',
    color: green,
    event: Events.HOME_FEATURES_POLICY_CHECKER,
    open: screen('TutorialScreen'),
  },
  {
    name: 'POSP  Certification',
    icon: 'workspace-premium',
    color: colors.primary,
    event: Events.HOME_FEATURES_KYC,
    open: () => replace('KycUploadDocStack'),
  },
  {
    name: 'POSP Documents',
    icon: 'folder-shared',
    color: colors.accent,
    event: Events.HOME_POS_DOCUMENTS_DOWNLOADS,
    open: screen('PosDocuments'),
  },
  {
    name: 'Life Video Verification',
    icon: 'videocam',
    color: red,
    event: Events.HOME_LIFE_VIDEO_Verification,
    open: screen('LifeVideo', { openFolder: true, closeFolder: false, filterSearch: 'Open' }),
  },
  {
    name: 'Calculator',
    icon: 'calculate',
    color: violet,
    isNew: true,
    event: Events.HOME_CALCULATOR,
    open: screen('Calculator'),
  },
  ...(isIOS
    ? []
    : [
        {
          name: 'Payout Grid',
          icon: 'grid-on' as const,
          color: teal,
          isNew: true,
          event: Events.HOME_PAYOUT_GRID,
          open: openPayoutGrid,
        },
      ]),
];
