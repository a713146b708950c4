import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderButton } from '../../../components/header/HeaderButton';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useEverySecond } from '../../../components/useEverySecond';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Spinner } from '../../../platform/Spinner';
import { Text } from '../../../platform/Text';
import { GameRule } from './GameRule';
import { getRemainingDuration } from './getRemainingDuration';
import { QuestionMarks, RestingWheel } from './pictures';

type Props = {
  expiryTime?: string | null;
  onClose?: () => void;
  /** When the view first shows, and when the time has run out. */
  onRemainingTime0?: () => void;
  /** The game is being asked for. */
  isLoading?: boolean;
  onRetry?: () => void;
};

/** Counts down to the moment when a game opens again. */
function WaitingView(props: Props & { children: ReactNode }) {
  const { expiryTime, onClose, onRemainingTime0, isLoading = false, onRetry, children } = props;
  const [remaining, setRemaining] = useState<string | 0>(0);
  useEverySecond(() => setRemaining(getRemainingDuration(expiryTime)));

  const isOver = !remaining;
  const tellOwner = useEffectEvent(() => onRemainingTime0?.());
  useEffect(() => {
    if (isOver) tellOwner();
  }, [isOver]);

  return (
    <View style={styles.screen}>
      <View style={styles.close}>
        <HeaderButton icon="close" label="Close" size={32} color={colors.black} onPress={() => onClose?.()} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {children}
        <View style={styles.foot}>
          {remaining ? (
            <View style={styles.badge}>
              <Text style={styles.remaining}>{remaining}</Text>
            </View>
          ) : isLoading ? (
            <Spinner color={colors.primary} />
          ) : (
            remaining === '' && onRetry && <RetryNote text="The game has not opened yet." onPress={onRetry} />
          )}
        </View>
      </ScrollView>
      <GameRule />
    </View>
  );
}

/** In place of the wheel while the partner has no turn left. */
export const SpinExpired = (props: Props) => (
  <WaitingView {...props}>
    <Text style={styles.title}>More spins coming tommorrow!</Text>
    <RestingWheel />
    <Text style={styles.text}>Daily Limit of spins exhausted!</Text>
    <Text style={styles.thanks}>Thanks for playing! Come back tomorrow to unlock another spin!</Text>
  </WaitingView>
);

/** In place of the quiz until the next one opens. */
export const QuizInitial = (props: Props) => (
  <WaitingView {...props}>
    <QuestionMarks />
    <Text style={styles.thanks}>Quiz of the day</Text>
    <Text style={styles.text}>{"Don't worry, next question \n is coming. Stay tuned!"}</Text>
  </WaitingView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  close: { alignItems: 'flex-end', margin: 10 },
  content: { alignItems: 'center', paddingBottom: 20 },
  title: { fontSize: 13, textAlign: 'center', fontFamily: fonts.montserratMedium, color: colors.black },
  text: {
    marginTop: 15,
    fontSize: 16,
    textAlign: 'center',
    fontFamily: fonts.montserratRegular,
    color: colors.black,
  },
  thanks: {
    marginTop: 20,
    marginHorizontal: 50,
    fontSize: 16,
    textAlign: 'center',
    fontFamily: fonts.montserratSemiBold,
    color: '#282828',
  },
  foot: { marginTop: 15 },
  badge: { padding: 10, borderRadius: 10, backgroundColor: '#FF9E50' },
  remaining: { fontSize: 13, fontFamily: fonts.montserratSemiBold, color: colors.white },
});
