import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { ZVNavHeader } from '../../../components/header/ZVNavHeader';
import { Disclaimer } from '../../../components/kit/Disclaimer';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { useAppDispatch } from '../../../store';
import { navigateFromHome } from '../../../store/common/plain';
import { replace } from '../../../utils/navigation';

const INTRODUCTION =
  'Thank you for choosing to become a POS certified partner of Zovimo. Please read what you should know before your training starts.';
const POINTS = [
  'You must complete the training before your POS examination is activated.',
  'The training takes at least 15 hours.',
  'The training material is one general insurance module of 5 chapters. Please spend at least 2 hours on each chapter.',
  'You can train for at most 8 hours on any one day, counted from midnight to midnight.',
  'The training window times out after 30 minutes without activity.',
  'The test lasts 90 minutes. If you do not pass, you may take it again at any time.',
  'You have unlimited attempts until you pass the test.',
  'The test has 50 multiple-choice questions of 1 mark each.',
  'You pass with 18 marks out of 50.',
  'There is no negative marking.',
  'You must take the test in one stretch of 90 minutes. It can not be paused or disconnected.',
  'The timer starts with the test. It stops after 90 minutes or when you submit the test.',
  'You will upload photos of every cancelled cheque that you handle, whenever that happens.',
  'The bank account that you give for your payouts is linked to the PAN with which you registered.',
  'Photos of you will be taken at random during the online examination to confirm your identity. Norvane Insurance Broking Pvt Ltd holds the rights to these photos.',
];
const ACCEPTANCE = 'I accept the POS Terms & Conditions';

/** What the partner accepts before he starts the training. */
export function TermAndConditions() {
  const dispatch = useAppDispatch();
  const [isChecked, setChecked] = useState(false);
  const startTraining = () => {
    dispatch(navigateFromHome('TrainingContainerScreen'));
    replace('App');
  };
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={colors.white} barStyle="dark-content" />
      <ZVNavHeader showHome hideLogout={false} />
      <ScrollView contentContainerStyle={styles.content}>
        <ZVText size="large" fontType="bold">
          Terms & Conditions
        </ZVText>
        <ZVText style={styles.text}>{INTRODUCTION}</ZVText>
        {POINTS.map((point, index) => (
          <ZVText key={point} style={styles.text}>
            {index + 1}. {point}
          </ZVText>
        ))}
        <View style={styles.rule} />
        <Disclaimer />
      </ScrollView>
      <View style={styles.bottom}>
        <View style={styles.consent}>
          <ZVCheckBox accessibilityLabel={ACCEPTANCE} checked={isChecked} onChange={setChecked} />
          <ZVText onPress={() => setChecked(!isChecked)}>{ACCEPTANCE}</ZVText>
        </View>
        <ZVTouchButton value="Submit" marginHorizontal={0} active={isChecked} onPress={startTraining} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 10, padding: 20 },
  text: { lineHeight: 20, textAlign: 'justify' },
  rule: { height: 1, marginVertical: 6, backgroundColor: colors.smoke },
  bottom: { paddingHorizontal: 20, paddingVertical: 8, borderTopWidth: 1, borderTopColor: colors.smoke },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
});
