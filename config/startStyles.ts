import { StyleSheet } from 'react-native';

import { windowHight, windowWidth } from '../utils/scale';
import { baseStyle } from './baseStyle';
import { colors } from './colors';
import { fonts } from './fonts';

const BLUE = '#1669b2';
const ORANGE = '#f48120';
const GREY = '#575757';
const LIGHT_GREY = '#888888';

/** A distance from the top that gives way on a short phone. */
const fromTop = (points: number) => Math.min(points, Math.round((windowHight * points) / 920));

/** The size of a text that fills a line, smaller on a narrow phone. */
const fitLine = (size: number) => Math.min(size, (windowWidth * size) / 400);

const bold = { fontFamily: fonts.montserratBold };
const medium = { fontFamily: fonts.montserratMedium };
const centredRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;
const caption = { position: 'absolute', width: '50%' } as const;
const captionTitle = { ...bold, color: GREY, fontSize: 13 };
const captionText = { ...medium, color: GREY, fontSize: 10, lineHeight: 14 };
const heading = { ...centredRow, flexWrap: 'wrap', height: 50, marginTop: fromTop(50) } as const;
const overPicture = { textAlign: 'center', fontSize: 11, lineHeight: 15 } as const;

/** What a partner sees before the home dashboard: intro, and three screens of the sign-in stack. */
export const styles = StyleSheet.create({
  // The frame around the intro's pages
  normalDots: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#8ab7ee' },
  selectedDots: { width: 20, height: 10, borderRadius: 20, backgroundColor: BLUE },
  viewlastContainer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 55,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  dotsview: { width: 35, height: 20 },
  buttomView: {
    width: 40,
    height: 40,
    marginRight: 20,
    borderRadius: 50,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  buttomViewStarted: {
    width: 100,
    height: 40,
    marginRight: 20,
    borderRadius: 50,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  testimonialImage: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  nextButton: { ...bold, color: ORANGE, marginTop: 12, textAlign: 'center' },

  // First page
  middleView: {
    width: '100%',
    height: '50%',
    marginTop: fromTop(150),
    alignItems: 'center',
    justifyContent: 'center',
  },
  middleviewImageView: { alignItems: 'center', justifyContent: 'center' },
  middleviewImage: { width: 360, height: 360, alignSelf: 'center' },
  buttonPlayer: {
    ...centredRow,
    position: 'absolute',
    bottom: 0,
    minWidth: '80%',
    minHeight: '12%',
    paddingHorizontal: 14,
    borderRadius: 50,
    backgroundColor: '#85d2ec',
    ...baseStyle.shadow,
  },
  playerView: { width: 25, height: 25 },
  playerTitle: { ...medium, color: colors.white, fontSize: 16, marginLeft: 8 },
  lastView: { width: '100%', height: '30%' },
  lastContainer: { ...centredRow, height: '20%', marginTop: 10 },
  textRenew: { ...bold, color: colors.black, fontSize: fitLine(14) },
  textMiddleDetails: { ...bold, color: colors.black, fontSize: fitLine(14) },
  containerText: { ...medium, color: GREY, fontSize: fitLine(15) },
  insuranceSimplifiedView: { ...centredRow, paddingHorizontal: 8 },
  insuranceSimplifiedText: { ...medium, color: GREY, fontSize: fitLine(13), textAlign: 'center' },

  // Second page
  viewEarn: heading,
  portfolioView: { ...bold, color: colors.black, fontSize: fitLine(18) },
  productView: { ...medium, color: LIGHT_GREY, fontSize: fitLine(18) },
  mainView: { flex: 1, padding: 8, justifyContent: 'center' },
  viewTop: { width: '100%', height: '89%', alignItems: 'center' },
  animationImage: { marginTop: -10 },
  finishView: { ...caption, top: '3%', right: 0 },
  finishText: { ...bold, color: BLUE, fontSize: 12 },
  animationView: { ...caption, top: '20%', right: 0 },
  animationTextFirst: captionTitle,
  animationTextSecond: captionText,
  animationViewSecond: { ...caption, top: '43%', left: 12 },
  animationSecondText: captionTitle,
  animationViewSecondText: captionText,
  animationViewThird: { ...caption, top: '67%', right: 0 },
  textRegister: captionTitle,
  textJounery: captionText,
  startView: { ...caption, bottom: '2%', right: 0 },
  startText: { ...bold, color: BLUE, fontSize: 13 },

  // Third page
  textStyle: heading,
  viewBackground: {
    width: '100%',
    height: '55%',
    marginTop: fromTop(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  viewTextMul: { ...centredRow, height: 15 },
  viewFive: { ...centredRow, height: 20 },
  viewSix: { height: 90, marginHorizontal: 30, justifyContent: 'center' },

  // Fourth page
  testimonialText: {
    ...medium,
    color: GREY,
    fontSize: fitLine(20),
    marginTop: fromTop(60),
    textAlign: 'center',
  },
  testimonialView: { flexDirection: 'row', height: 200, marginHorizontal: 8 },
  testimonialFlex: { flex: 1, padding: 8, marginTop: 20 },
  imageTest: { width: '100%', height: '100%' },
  textTsetmonial: { ...bold, ...overPicture, color: ORANGE },
  textCovered: { ...bold, ...overPicture, color: LIGHT_GREY },
  textbusines: { ...bold, color: BLUE, fontSize: 15, textAlign: 'center' },
  textbusinessStandard: { ...bold, color: '#BF2323', fontSize: 15, textAlign: 'center' },
  textTestMoniaView: { width: '100%', height: '50%', alignItems: 'center' },
  textTestMoniaText: { ...medium, color: GREY, fontSize: 20, textAlign: 'center' },

  // Sign-in
  containerView: { flex: 1, backgroundColor: colors.white, alignItems: 'center' },
  myContainer: { alignItems: 'center', justifyContent: 'center' },
  myLogo: { width: 200, height: 60, marginTop: 30, marginBottom: 10, alignSelf: 'center' },
  MainContainer: { minHeight: windowHight, alignItems: 'center' },
  personalDetailView: { ...centredRow, marginTop: 5, marginBottom: 10 },
  referralHelperTextStyle: { color: colors.accent, marginLeft: 24 },
  switchView: { flexDirection: 'row', marginLeft: 15, marginTop: 10 },
  termsConditionsView: {
    color: '#3167a3',
    textDecorationLine: 'underline',
    textDecorationColor: '#3167a3',
    marginTop: 5,
    marginLeft: 2,
  },
  partnerView: { ...centredRow, marginTop: 10, marginBottom: 20 },
  queryView: { ...centredRow, marginBottom: 10 },
  myButtonContainer: {
    width: 350,
    maxWidth: '94%',
    height: 58,
    marginHorizontal: 10,
    borderRadius: 50,
    backgroundColor: '#a5a5a5',
    elevation: 1,
  },
  myButtonText: { ...bold, color: colors.white, fontSize: 15, marginTop: 5, textAlign: 'center' },
});

export default styles;
