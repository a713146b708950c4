import { useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { HeaderButton } from '../../../components/header/HeaderButton';
import { PillButton } from '../../../components/kit/PillButton';
import { RetryNote } from '../../../components/kit/RetryNote';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { sessionNumber } from '../../../store/session';
import { useOwnScreen } from '../../../utils/navigation';
import { pause } from '../../../utils/pause';
import { readRows } from '../../../utils/rows';
import { widthScale } from '../../../utils/scale';
import { text } from '../../../utils/strings';
import { getSpinData, submitSpin } from '../actions/games';
import { useShop } from '../loyalty/useShop';
import type { SpinReward, SpinSubmitReply } from '../slices/loyalty';
import { GameRule } from './GameRule';
import { Congratulations, FallingCoins, Glow, PrizeCard } from './pictures';
import { useGame } from './useGame';
import { SpinExpired } from './waitingViews';
import { type Wheel, WheelOfFortune } from './WheelOfFortune';

/** Between the end of the turn and the prize. */
const PAUSE = 3000;
const NO_PRIZE = 'Better Luck Next Time';

const RULES = [
  '1. You can spin the wheel twice a day.',
  '2. Spins reset at the beginning of each day.',
  '3. You can win offers or coins from the wheel.',
  '4. You can redeem the offers or coins you win.',
];

/** One turn of the wheel, and what it has won. */
export function SpinScreen() {
  const dispatch = useAppDispatch();
  const { rows, closed, isLoading, reload, reopen } = useGame(getSpinData);
  const { close } = useOwnScreen();
  const { openShop, openPage, isOpening } = useShop({ replaces: true });
  const wheel = useRef<Wheel>(null);
  const [showPlay, setShowPlay] = useState(true);
  const [won, setWon] = useState<SpinSubmitReply & { name: string }>();
  const [isClaiming, setClaiming] = useState(false);
  const [session] = useState(sessionNumber);

  // The prize is the partner's once the wheel has turned, whether or not he stays to see it, but never the next one's.
  const getWinner = async ({ id, name }: SpinReward) => {
    await pause(PAUSE);
    if (session !== sessionNumber()) return;
    setClaiming(true);
    const reply = await dispatch(submitSpin(id));
    setClaiming(false);
    if (reply) {
      setWon({ name: text(name), redemption_url: reply.redemption_url });
      reportEvent(Events.LOYALTY_SPIN_COMPLETED);
    } else {
      setShowPlay(true);
      reload();
    }
  };
  const begin = (event: string) => {
    setShowPlay(false);
    reportEvent(event);
  };
  const redeem = () => {
    const url = won?.redemption_url;
    if (url && typeof url === 'string') return openPage(url);
    void openShop();
    reportEvent(Events.LOYALTY_SPIN_TO_WIN_REDEEM_OFFER);
  };

  if (closed)
    return (
      <SpinExpired
        expiryTime={closed.expiry_time}
        onClose={close}
        onRemainingTime0={reopen}
        isLoading={isLoading}
        onRetry={reload}
      />
    );

  const participants = readRows<SpinReward>(rows);
  return (
    <Gradient colors={won ? WON : GROUND} style={styles.screen}>
      <StatusBar barStyle={won ? 'dark-content' : 'light-content'} />
      <ScrollView contentContainerStyle={styles.content}>
        {!rows && !isLoading && (
          <View style={styles.failed}>
            <RetryNote text="The wheel did not load." onPress={reload} />
          </View>
        )}
        {won ? (
          <Outcome name={won.name} onRedeem={redeem} />
        ) : (
          participants.length > 0 && (
            <>
              <Text style={styles.title}>SPIN TO WIN</Text>
              <Text style={styles.text}>Feeling lucky? Give our spin the wheel a whirl and win big!</Text>
              <View style={styles.wheel}>
                <Glow />
                <WheelOfFortune
                  options={{
                    rewards: participants,
                    innerRadius: 0.01,
                    duration: 3000,
                    backgroundColor: 'transparent',
                    onRef: wheel,
                  }}
                  onSpinPress={() => begin(Events.LOYALTY_SPIN_COMPLETED)}
                  getWinner={(reward) => void getWinner(reward)}
                />
                <FallingCoins />
              </View>
              <View style={styles.play}>
                {showPlay && (
                  <GameButton
                    value="Play"
                    onPress={() => {
                      wheel.current?._onPress();
                      begin(Events.LOYALTY_SPIN_TO_WIN_PLAY_BUTTON);
                    }}
                  />
                )}
              </View>
              <Text style={styles.rulesTitle}>Just keep in mind</Text>
              {RULES.map((rule) => (
                <Text key={rule} style={styles.rule}>
                  {rule}
                </Text>
              ))}
            </>
          )
        )}
      </ScrollView>
      <GameRule color="#80c3df" size={12} />
      {(showPlay || won) && (
        <View style={styles.close}>
          <HeaderButton
            icon="close"
            label="Close"
            size={32}
            color={won ? colors.black : '#d0d0d0'}
            onPress={() => {
              close();
              reportEvent(Events.LOYALTY_SPIN_CLOSE_BUTTON);
            }}
          />
        </View>
      )}
      <ZVActivityIndicator isLoading={isLoading || isClaiming || isOpening} />
    </Gradient>
  );
}

const Outcome = ({ name, onRedeem }: { name: string; onRedeem: () => void }) => {
  const hasWon = name !== NO_PRIZE;
  return (
    <>
      {hasWon ? <Congratulations /> : <View style={styles.noPrize} />}
      <View style={styles.card}>
        <PrizeCard />
        <Text style={styles.prize}>{name}</Text>
      </View>
      <Text style={hasWon ? styles.won : styles.lost}>{hasWon ? 'Yayyy!!!!!' : NO_PRIZE}</Text>
      <Text style={styles.text}>
        {hasWon
          ? `You have Win ${name} on all VEXA deals`
          : 'Thanks for being the part of our family. Please try again later.'}
      </Text>
      <View style={styles.redeem}>
        <GameButton value="Redeem Offer" onPress={onRedeem} />
      </View>
    </>
  );
};

const GameButton = (props: { value: string; onPress: () => void }) => (
  <PillButton
    {...props}
    buttonSize="inline"
    labelColor={colors.white}
    fontType="medium"
    feedback
    style={styles.button}
  />
);

const GROUND = ['#3ed4fc', '#1f7fd6', '#12407f'] as const;
const WON = ['#f5e2f0', '#8d5fd3', '#3b2a86'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 54, paddingBottom: 10 },
  close: { position: 'absolute', top: 10, right: 10 },
  title: { fontSize: 22, textAlign: 'center', fontFamily: fonts.montserratBold, color: colors.white },
  text: {
    marginTop: 6,
    marginHorizontal: 30,
    fontSize: 16,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    color: colors.white,
  },
  wheel: { marginTop: 14, paddingBottom: 40, alignItems: 'center' },
  play: { height: 56, justifyContent: 'center' },
  button: { borderRadius: 5, paddingHorizontal: 55, backgroundColor: '#f99d4f' },
  rulesTitle: {
    marginTop: 12,
    marginBottom: 4,
    marginHorizontal: 30,
    fontSize: 15,
    fontFamily: fonts.montserratSemiBold,
    color: colors.white,
  },
  rule: {
    marginHorizontal: 30,
    fontSize: 13,
    lineHeight: 20,
    fontFamily: fonts.montserratRegular,
    color: colors.white,
  },
  failed: { margin: 20 },
  noPrize: { height: 150 },
  card: { height: 220, width: widthScale(350), alignSelf: 'center' },
  prize: {
    position: 'absolute',
    top: 70,
    left: 140,
    width: widthScale(120),
    fontSize: 13,
    fontFamily: fonts.montserratSemiBold,
    color: colors.white,
    transform: [{ rotate: '-10deg' }],
  },
  won: {
    marginTop: 10,
    fontSize: 22,
    textAlign: 'center',
    fontFamily: fonts.montserratSemiBold,
    color: colors.white,
  },
  lost: {
    marginTop: 10,
    fontSize: 24,
    textAlign: 'center',
    fontFamily: fonts.montserratBold,
    color: colors.white,
  },
  redeem: { marginTop: 60 },
});
