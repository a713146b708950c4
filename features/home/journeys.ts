import { Events } from '../../config/events';
import { staticUrl } from '../../config/staticUrl';
import { alert } from '../../platform/alert';
import { log } from '../../platform/log';
import { storage } from '../../platform/storage';
import { getWebParamForForm, getWebParamForPayoutGrid, signOnPartner } from '../../services/webJourneys';
import { store } from '../../store';
import { partner } from '../../store/partner';
import { showModal } from '../../store/common/plain';
import { ZVFirebase } from '../../utils/analytics';
import { navigate, navigationRef } from '../../utils/navigation';
import { pause } from '../../utils/pause';
import { sessionScript } from '../../utils/script';

const postForm = (...form: Parameters<typeof getWebParamForForm>) => {
  const { headers, ...params } = getWebParamForForm(...form);
  navigate('HealthWeb', {
    ...params,
    disableReload: true,
    headers: { ...headers, accept: 'application/json' },
  });
};

export const openLifeInsurance = () => postForm('Life Insurance', staticUrl.LIFE_SAVING);

export const openAutoLoan = () =>
  postForm('ZV Kestro', staticUrl.Auto_Loan, {
    user_id: partner()?.executive_code,
    lead_source: 7,
  });

export const openPayoutGrid = () =>
  navigate('WebView', {
    title: 'Payout Grid',
    url: staticUrl.ZV_GRID,
    showMenu: false,
    ...getWebParamForPayoutGrid(),
  });

export function openMarketingManager() {
  const item = signOnPartner();
  navigate('WebView', {
    title: 'Marketing Manager',
    url: staticUrl.MARKETING_MANAGER,
    showMenu: false,
    disableReload: true,
    onBackToHome: true,
    injectJs: sessionScript({ entries: { token: item.token, item }, reload: true }),
  });
}

const MEETINGS_KEY = 'zviMee';
const ACCEPTED = 'iMeetingData';

const saveUserPopup = () =>
  storage
    .set(MEETINGS_KEY, ACCEPTED)
    .catch((error) => log.warn('The answer on meetings was not kept', error));

function createPopUp() {
  ZVFirebase.shootEvent(Events.IMEETING_ICON);
  void saveUserPopup();
  store.dispatch(showModal('MEETING', { show: true }));
}

let isAsking = false;

/** The way to the meetings. Until the partner has agreed once, it first says what they need of his phone. */
export async function clickMessage() {
  if (isAsking) return;
  isAsking = true;
  const screen = navigationRef.getCurrentRoute()?.key;
  const answer = await storage.get(MEETINGS_KEY).catch(() => undefined);
  if (answer !== ACCEPTED) await pause(1000);
  isAsking = false;
  if (answer === ACCEPTED) return createPopUp();
  if (navigationRef.getCurrentRoute()?.key !== screen) return;
  alert(
    'ZV Advisor Permissions',
    'iMeetings(Audio & Video meetings) will access your Camera and Microphone. To allow permissions please click Ok',
    [{ text: 'Cancel' }, { text: 'Ok', onPress: createPopUp }],
    { cancelable: false },
  );
}
