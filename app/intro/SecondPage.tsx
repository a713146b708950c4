import { View } from 'react-native';

import { styles } from '../../config/startStyles';
import { useAppWindow } from '../../utils/scale';
import type { PageProps } from './introStrings';
import { IntroText } from './IntroText';
import { JOURNEY_RATIO, JourneyPicture } from './JourneyPicture';

export function SecondPage({ texts }: PageProps) {
  const { width, height } = useAppWindow();
  const pictureWidth = Math.min(width - 16, height * 0.73 * JOURNEY_RATIO);
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.viewEarn}>
        <IntroText style={styles.portfolioView}>{` ${texts.lang_earn}`}</IntroText>
        <IntroText style={styles.productView}>{` ${texts.never_before}`}</IntroText>
      </View>
      <View style={styles.mainView}>
        <View style={styles.viewTop}>
          <View style={styles.animationImage}>
            <JourneyPicture width={pictureWidth} />
            <View style={styles.finishView}>
              <IntroText style={styles.finishText}>{texts.lang_finish_journey}</IntroText>
            </View>
            <View style={styles.animationView}>
              <IntroText style={styles.animationTextFirst}>{texts.lang_regular_earning}</IntroText>
              <IntroText style={styles.animationTextSecond}>{texts.lang_multiple_product}</IntroText>
            </View>
            <View style={styles.animationViewSecond}>
              <IntroText style={styles.animationSecondText}>{texts.lang_txt_learn_earn}</IntroText>
              <IntroText style={styles.animationViewSecondText}>{texts.lang_txt_simple_earn}</IntroText>
            </View>
            <View style={styles.animationViewThird}>
              <IntroText style={styles.textRegister}>{texts.lang_register}</IntroText>
              <IntroText style={styles.textJounery}>{texts.lang_txt_propertiy}</IntroText>
            </View>
            <View style={styles.startView}>
              <IntroText style={styles.startText}>{texts.lang_start_journey}</IntroText>
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}
