import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { styles } from '../../config/startStyles';
import { nativeDriver } from '../../utils/platform';
import { useAppWindow } from '../../utils/scale';
import { InsurerStrip } from './InsurerStrip';
import type { PageProps } from './introStrings';
import { IntroText } from './IntroText';
import { ProductWheel, WheelBackground } from './ProductWheel';

/** Turns the wheel by a quarter, rests, and turns on for as long as the page exists. */
function useSpin() {
  const [turns, setTurns] = useState(0);
  const [spinValue] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = Animated.timing(spinValue, {
      toValue: turns + 1,
      delay: turns && 700,
      duration: 1500,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    let isOpen = true;
    turn.start(() => {
      if (isOpen) setTurns(turns + 1);
    });
    return () => {
      isOpen = false;
      turn.stop();
    };
  }, [turns, spinValue]);
  return { turns, rotate: spinValue.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] }) };
}

export function ThirdPage({ texts }: PageProps) {
  const { turns, rotate } = useSpin();
  const { width, height } = useAppWindow();
  const size = Math.min(295, width - 40, height * 0.5);
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.textStyle}>
        <IntroText style={styles.productView}>{` ${texts.lang_product}`}</IntroText>
        <IntroText style={[styles.portfolioView, { marginLeft: 5 }]}>{texts.port_folio2}</IntroText>
      </View>
      <View style={styles.viewBackground}>
        <View>
          <WheelBackground size={size} />
          <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
            <ProductWheel size={size} />
          </Animated.View>
        </View>
      </View>
      <View style={styles.viewTextMul}>
        <IntroText>{texts.lang_multiple_product_inusrer}</IntroText>
      </View>
      <View style={styles.viewFive}>
        <IntroText style={styles.containerText}>{texts.lang_tie_up_insurer}</IntroText>
        <IntroText style={styles.textRenew}>{texts.lang_insurer}</IntroText>
      </View>
      <View style={styles.viewSix}>
        <InsurerStrip kind={turns % 2 ? 'tp' : 'motor'} />
      </View>
    </View>
  );
}
