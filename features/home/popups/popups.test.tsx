import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { Provider } from 'react-redux';

import { dialogs } from '../../../app/dialogs';
import { ModalRoot } from '../../../components/ModalRoot';
import { reply, type Replies, serve } from '../../../platform/__mocks__/server';
import { alert } from '../../../platform/alert';
import { store } from '../../../store';
import { hideModal, showError } from '../../../store/common/plain';
import { LOGOUT } from '../../../store/session';
import { fetchUserConsentStatus, POS_DOCUMENTS } from '../actions/feature';
import { useConsentCheck } from '../watch';
import { InstaPayPopUp } from './InstaPayPopUp';
import { LoyaltyConsent } from './LoyaltyConsent';
import { SurveyPopUp } from './SurveyPopUp';

jest.mock('../../../platform/http');
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../utils/platform', () => ({ isIOS: false, nativeDriver: false }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const wait = (ms = 300) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const button = (name: string) => screen.getByRole('button', { name });
const press = async (name: string) => {
  fireEvent.press(button(name));
  await wait();
};
const around = (content: ReactElement) => <Provider store={store}>{content}</Provider>;
const tick = (name: string | RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: LOGOUT });
});
afterEach(() => jest.useRealTimers());

describe('the survey', () => {
  const choices = ['A', 'B', 'C'];
  const questions = [
    { id: 'radio', question_name: 'Radio', question_type: 1, question_choice: { choices: [4, 5] } },
    { id: 'scale', question_name: 'Scale', question_type: 3, question_choice: { range: ['0', '10'] } },
    { id: 'boxes', question_name: 'Boxes', question_type: '4', question_choice: { choices } },
    { id: 'text', question_name: 'Text', question_type: 5 },
    { id: 'unknown', question_name: 'Unknown', question_type: 6 },
    { id: 'endless', question_name: 'Endless', question_type: 3, question_choice: { range: '0-10' } },
    { id: 'fixed', question_name: 'Fixed', question_type: 3, question_choice: { range: [5, 5] } },
    null,
  ];
  const open = (survey: object) => {
    store.dispatch({ type: 'GET_SURVEY_SUCCESS', payload: { survey_id: 7, questions, ...survey } });
    render(around(<SurveyPopUp show />));
  };

  test('takes an answer to each question that it can ask, and sends them once', async () => {
    const calls = serve({ create_survey_response: '' });
    open({ is_mandatory: true });
    fireEvent.press(screen.getByRole('radio', { name: '5' }));
    for (const name of ['A', 'B', 'A', 'A']) tick(name);
    fireEvent.changeText(screen.getByLabelText('Text'), 'Fine');
    await press('Submit feedback');
    expect(calls).toHaveLength(0);

    fireEvent(screen.getByLabelText('Scale'), 'slidingComplete', 0);
    fireEvent.changeText(screen.getByLabelText('Text'), '');
    expect(button('Submit feedback')).toBeDisabled();
    fireEvent.changeText(screen.getByLabelText('Text'), 'Good');
    fireEvent.press(button('Submit feedback'));
    await press('Submit feedback');
    expect(calls.map(({ json }) => json)).toEqual([
      { radio: '5', scale: '0', boxes: ['B', 'A'], text: 'Good', survey_id: 7, source: 2 },
    ]);
  });

  test('keeps its answers after a failure, and then lets the partner go', async () => {
    serve({ create_survey_response: reply('', 500) });
    open({ questions: [questions[3]] });
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    fireEvent.changeText(screen.getByLabelText('Text'), 'Good');
    await press('Submit feedback');
    expect(screen.getByLabelText('Text')).toHaveProp('value', 'Good');
    expect(button('Submit feedback')).toBeEnabled();
    expect(button('Close')).toBeOnTheScreen();
  });

  test.each([
    [{ is_mandatory: false }, true],
    [{}, false],
    [{ questions: [questions[4]] }, true],
  ])('%j can be closed: %s', (survey, canClose) => {
    open(survey);
    expect(screen.queryAllByRole('button', { name: 'Close' })).toHaveLength(canClose ? 1 : 0);
  });
});

describe('instant payout', () => {
  const closeModal = jest.fn();
  const open = async (replies: Replies, instant_payout_status = false) => {
    closeModal.mockClear();
    const calls = serve(replies);
    store.dispatch({
      type: 'userProfile',
      payload: { data: { mobile: '9876543210', instant_payout_status } },
    });
    render(around(<InstaPayPopUp isVisible closeModal={closeModal} />));
    expect(button('Get OTP')).toBeDisabled();
    tick(/I agree/);
    await press('Get OTP');
    return calls;
  };
  const type = (code: string) => fireEvent.changeText(screen.getByLabelText('One-time code'), code);

  test('is switched off by a code', async () => {
    const calls = await open(
      {
        auth_request_v2: { is_otp_sent: true },
        login_partner_v2: { status: 'SUCCESS', token: 'x' },
        update_instant_payout: { instant_payout_status: false },
        fetch_profile: {},
      },
      true,
    );
    type('12345');
    expect(button('Verify')).toBeDisabled();
    type('123456');
    await press('Verify');
    expect(calls[2].json).toEqual({ instant_payout: false, consent_type: 3 });
    expect(closeModal).toHaveBeenCalledTimes(1);
  });

  test('a code that was right is not asked about again after the switch has failed', async () => {
    const calls = await open({
      auth_request_v2: { is_otp_sent: true },
      login_partner_v2: { status: 'SUCCESS' },
      update_instant_payout: {},
    });
    type('123456');
    await press('Verify');
    await press('Verify');
    expect(calls.filter(({ url }) => url.includes('login_partner_v2'))).toHaveLength(1);
    expect(calls.filter(({ url }) => url.includes('update_instant_payout'))).toHaveLength(2);
  });

  test.each([
    ['a wrong code', { login_partner_v2: { Error_Code: 1, message: 'No' } }],
    ['a refused switch', { login_partner_v2: { status: 'SUCCESS' }, update_instant_payout: {} }],
  ])('stays open with the code after %s', async (_, replies) => {
    await open({ auth_request_v2: { is_otp_sent: true }, ...replies });
    type('123456');
    await press('Verify');
    expect(closeModal).not.toHaveBeenCalled();
    expect(screen.getByLabelText('One-time code')).toHaveProp('value', '123456');
  });
});

test('the loyalty dialog opens again on its second step, with an empty box', async () => {
  const onPress = jest.fn();
  const dialog = (isVisible: boolean) => around(<LoyaltyConsent isVisible={isVisible} onPress={onPress} />);
  const { rerender } = render(dialog(true));
  await press('Join Loyalty Program');
  await press('Explore Deals');
  expect(onPress).not.toHaveBeenCalled();
  tick(/I give my consent/);
  await press('Explore Deals');
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(dialog(false));
  await wait();
  rerender(dialog(true));
  await wait();
  expect(button('Explore Deals')).toBeDisabled();
});

describe('the consent to changed terms', () => {
  const missing = { consent_details: [{ consent_doc: 1, is_accepted: true }] };
  const given = { consent_details: [1, 2].map((consent_doc) => ({ consent_doc, is_accepted: true })) };
  const isAsked = () => {
    const { type, props } = store.getState().common.modal;
    return type === 'POSCONSENT' && props.show === true;
  };
  const Watch = () => {
    useConsentCheck();
    return null;
  };
  const home = (visit = 1) =>
    around(
      <>
        <Watch key={visit} />
        <ModalRoot dialogs={dialogs} />
      </>,
    );
  const open = async (update_user_consent: unknown, replies: Replies = {}) => {
    const calls = serve({
      fetch_user_consent_status: missing,
      get_contract: [{ file: 'https://files/preferences' }],
      update_user_consent,
      ...replies,
    });
    render(home());
    await act(async () => void store.dispatch(fetchUserConsentStatus(POS_DOCUMENTS)));
    return calls;
  };

  test('waits for another dialog to close, and for the answer to the acceptance', async () => {
    const slow = async () => {
      await new Promise((resolve) => setTimeout(resolve, 5000));
      return given;
    };
    const calls = await open(slow);
    await act(async () => void store.dispatch(showError('Internet Unavailable')));
    await wait(3000);
    expect(isAsked()).toBe(false);
    await act(async () => void store.dispatch(hideModal('MESSAGE_BOX', { show: false })));
    await wait(1000);
    expect(isAsked()).toBe(true);

    await press('ACCEPT');
    expect(alert).toHaveBeenCalled();
    tick('I agree');
    await press('ACCEPT');
    expect(calls.at(-1)!.json).toEqual({ platform: '2', ...given });
    for (let second = 0; second < 8; second++) {
      if (second === 1) screen.rerender(home(2)); // the partner leaves the tab and returns
      await wait(1000);
      expect(isAsked()).toBe(false);
    }
  });

  test('a contract that fails is told of once, and asked for again by its link', async () => {
    const slow = async () => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      return missing;
    };
    const calls = await open(given, { fetch_user_consent_status: slow, get_contract: reply({}, 500) });
    for (let second = 0; second < 3; second++) await wait(1000);
    expect(store.getState().common.modal.type).toBe('MESSAGE_BOX');
    const asked = calls.length;
    await act(async () => void store.dispatch(hideModal('MESSAGE_BOX', { show: false })));
    for (let second = 0; second < 5; second++) await wait(1000);
    expect(calls).toHaveLength(asked);
    fireEvent.press(screen.getByRole('link', { name: 'Terms & Conditions' }));
    await wait();
    expect(calls).toHaveLength(asked + 1);
  });

  test('is asked for once more after a failed acceptance', async () => {
    await open(reply({ message: 'No' }, 500));
    await wait(1000);
    tick('I agree');
    await press('ACCEPT');
    await wait(1000);
    expect(store.getState().common.modal.type).toBe('MESSAGE_BOX');
    await act(async () => void store.dispatch(hideModal('MESSAGE_BOX', { show: false })));
    await wait(1000);
    expect(isAsked()).toBe(true);
  });
});
