import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getToken } from '../../api/router';
import { RetryNote } from '../../components/kit/RetryNote';
import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { useAppDispatch, useAppSelector } from '../../store';
import { useAction } from '../../store/listen';
import { getBxKycDetail } from './actions/bryxo';
import { BXKycScreen } from './BXKycScreen';
import { BXRegistrationScreen } from './BXRegistrationScreen';
import { BXTransactionScreen } from './BXTransactionScreen';
import { isProven } from './entries';
import type { BXKycDetail } from './slices/bryxo';

/** A registration and a sign-in: each brings a token. */
const LET_IN = ['registerr', 'login'];

const isComplete = (detail: BXKycDetail) =>
  isProven(
    detail,
    'is_email_verified',
    'is_mobile_verified',
    'is_pan_verified',
    'is_aadhaar_verified',
    'is_photo_verified',
  );

/** The partner's account with the second product line, or the way to one. */
export function SecondLine() {
  const dispatch = useAppDispatch();
  const detail = useAppSelector(({ app }) => app.bryxo.getkyc);
  const [state, setState] = useState<'idle' | 'loading' | 'failed'>(() =>
    getToken('bryxo') ? 'loading' : 'idle',
  );
  const ask = () => dispatch(getBxKycDetail()).then((reply) => setState(reply ? 'idle' : 'failed'));
  const load = () => {
    setState('loading');
    void ask();
  };
  const begin = useEffectEvent(() => {
    if (getToken('bryxo')) void ask();
  });
  useEffect(() => begin(), []);
  useAction(LET_IN, load);

  // The stored detail waits too: only this answer tells whether the token is still good.
  if (state === 'loading')
    return (
      <View style={styles.middle}>
        <Spinner size="large" color={colors.primary} />
      </View>
    );
  if (detail) return isComplete(detail) ? <BXTransactionScreen /> : <BXKycScreen />;
  return (
    <View style={styles.page}>
      {state === 'failed' && (
        <View style={styles.note}>
          <RetryNote text="Your account did not load." onPress={load} />
        </View>
      )}
      <BXRegistrationScreen />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { marginHorizontal: 18 },
});
