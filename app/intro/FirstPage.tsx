import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../components/kit/Icon';
import { Logo } from '../../components/pictures/Logo';
import { PartnerPicture } from '../../components/pictures/PartnerPicture';
import { colors } from '../../config/colors';
import { styles } from '../../config/startStyles';
import { useAppWindow } from '../../utils/scale';
import { IntroText } from './IntroText';
import type { PageProps } from './introStrings';

export function FirstPage({ texts, language, playVideo }: PageProps & { playVideo: () => void }) {
  const { width, height } = useAppWindow();
  return (
    <View style={own.page}>
      <Logo width={170} height={51} style={own.logo} />
      <View style={styles.middleView}>
        <View style={styles.middleviewImageView}>
          <PartnerPicture size={Math.min(360, width - 40, height * 0.5)} />
          <View style={styles.buttonPlayer}>
            <Icon name="play-circle-filled" size={25} color={colors.white} style={styles.playerView} />
            <Pressable accessibilityRole="button" style={own.play} onPress={playVideo}>
              <IntroText style={styles.playerTitle}>{texts.lang_click_vdo}</IntroText>
            </Pressable>
          </View>
        </View>
      </View>
      <View style={styles.lastView}>
        {language === 'hi' ? (
          [1, 2, 3].map((line) => (
            <View key={line} style={styles.lastContainer}>
              <IntroText style={styles.textRenew}>{texts.lang_earn_extra2}</IntroText>
              <IntroText style={[styles.containerText, own.middle]}>{texts.lang_earn_extra1}</IntroText>
              <IntroText style={styles.textMiddleDetails}>{texts.lang_earn_extra3}</IntroText>
            </View>
          ))
        ) : (
          <>
            <View style={styles.lastContainer}>
              <IntroText style={[styles.containerText, own.first]}>{texts.lang_earn_extra1}</IntroText>
              <IntroText style={styles.textRenew}>{`${texts.lang_earn_extra2} `}</IntroText>
              <IntroText style={styles.textMiddleDetails}>{texts.lang_earn_extra3}</IntroText>
            </View>
            <View style={styles.insuranceSimplifiedView}>
              <IntroText style={styles.insuranceSimplifiedText}>{texts.lang_insurance_simplified}</IntroText>
            </View>
            <View style={styles.insuranceSimplifiedView}>
              <IntroText style={styles.insuranceSimplifiedText}>{texts.lang_zero_cost}</IntroText>
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  page: { flex: 1 },
  logo: { position: 'absolute', top: '4%', alignSelf: 'center' },
  play: { minHeight: 44, justifyContent: 'center' },
  first: { marginRight: 5 },
  middle: { marginHorizontal: 5 },
});
