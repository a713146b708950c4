import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Icon } from '../../components/kit/Icon';
import { IconDisc } from '../../components/pictures/IconDisc';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { styles } from '../../config/startStyles';
import { Indicator } from './Indicator';
import { IntroText } from './IntroText';
import type { PageProps } from './introStrings';
import { Tabs } from '../../components/Tabs';
import { FirstRoute, FourthRoute, SecondRoute, ThirdRoute } from './testimonials';

const testimonials = { first: FirstRoute, second: SecondRoute, third: ThirdRoute, four: FourthRoute };
const routes = Object.keys(testimonials).map((key) => ({ key }));

type CardProps = {
  color: string;
  news: string;
  covered: string;
  paper: string;
  paperStyle: StyleProp<TextStyle>;
};

const PressCard = ({ color, news, covered, paper, paperStyle }: CardProps) => (
  <View style={styles.testimonialFlex}>
    <View style={[styles.imageTest, own.press, { borderTopColor: color }]}>
      <IconDisc icon="newspaper" size={34} color={color} background={`${color}18`} />
      <IntroText style={styles.textTsetmonial}>{news}</IntroText>
      <View>
        <IntroText style={styles.textCovered}>{covered}</IntroText>
        <IntroText style={paperStyle}>{paper}</IntroText>
      </View>
    </View>
  </View>
);

/** `onTestimonialTouch` tells whether a swipe that begins now belongs to the testimonials. */
export function ForthPage({ texts, onTestimonialTouch }: PageProps & { onTestimonialTouch: () => void }) {
  const [index, setIndex] = useState(0);
  return (
    <View style={own.page}>
      <IntroText style={styles.testimonialText}>{texts.lang_brand_reconization}</IntroText>
      <View style={styles.testimonialView}>
        <PressCard
          color="#1669b2"
          news={texts.lang_multi_city}
          covered={texts.lang_cover_buy}
          paper={texts.lang_business_line}
          paperStyle={styles.textbusines}
        />
        <PressCard
          color="#BF2323"
          news={texts.lang_multi_human}
          covered={texts.lang_cover_buy}
          paper={texts.lang_business_standard}
          paperStyle={styles.textbusinessStandard}
        />
      </View>
      <View style={own.rule} />
      <View style={[styles.textTestMoniaView, own.testimonials]}>
        <IntroText style={styles.textTestMoniaText}>{`${texts.lang_testomonial} !`}</IntroText>
        <View
          style={own.box}
          onStartShouldSetResponderCapture={() => {
            if (index > 0) onTestimonialTouch();
            return false;
          }}
        >
          <Tabs routeMap={testimonials} navigationState={{ index, routes }} onIndexChange={setIndex} />
        </View>
        <View style={own.dots}>
          <Icon name="chevron-left" size={16} color={colors.hintColor} />
          <Indicator
            selectedIndex={index}
            pageCount={routes.length}
            dotStyle={own.dot}
            selectedDotStyle={own.selectedDot}
            style={own.indicator}
          />
          <Icon name="chevron-right" size={16} color={colors.hintColor} />
        </View>
      </View>
    </View>
  );
}

const dot = { width: 10, height: 10, borderRadius: 5 };
const own = StyleSheet.create({
  page: { flex: 1, paddingBottom: 55, justifyContent: 'space-around' },
  press: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 8,
    borderTopWidth: 4,
    borderRadius: 12,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  rule: { height: 1, marginHorizontal: 16, marginVertical: 10, backgroundColor: colors.smoke },
  testimonials: { justifyContent: 'center' },
  box: {
    flex: 1,
    width: '90%',
    maxHeight: 260,
    marginTop: 8,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 12,
    borderColor: colors.lightgray,
  },
  dots: { flexDirection: 'row', alignItems: 'center', marginVertical: 6 },
  indicator: { position: 'relative', bottom: 0 },
  dot: { ...dot, backgroundColor: '#F4BE91' },
  selectedDot: { ...dot, backgroundColor: '#E76628' },
});
