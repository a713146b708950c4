import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '../config/colors';
import { Gradient } from '../platform/Gradient';

const line = {
  fill: 'none',
  stroke: colors.hintColor,
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
const light = { ...line, stroke: colors.white };
const dark = { ...line, stroke: colors.indigo, strokeWidth: 2 };
const main = colors.primary;
const second = colors.indigo;

const HOUSE = 'M5 11.5 13 4.5 21 11.5V20Q21 21.5 19.5 21.5H6.5Q5 21.5 5 20Z';
const RECEIPT = 'M6 4H20V22L17.7 20.3 15.3 22 13 20.3 10.7 22 8.3 20.3 6 22Z';
const TURN = 'M21.2 11A8.5 8.5 0 0 0 5.6 8.6M4.8 15A8.5 8.5 0 0 0 20.4 17.4M5 4.6V8.8H9.2M21 21.4V17.2H16.8';
const SHIELD = 'M13 8.6 16.6 9.9V13Q16.6 16 13 17.6 9.4 16 9.4 13V9.9Z';
const HEADBAND = 'M5 15V12.5A8 8 0 0 1 21 12.5V15';
const MICROPHONE = 'M20.5 18.5Q20 21.6 15.4 21.8';
const BODY = 'M3.5 21Q3.5 14.8 10 14.8 16.5 14.8 16.5 21Z';

const earPieces = (
  <>
    <Rect x={3.6} y={13} width={4.4} height={6.4} rx={2} />
    <Rect x={18} y={13} width={4.4} height={6.4} rx={2} />
  </>
);

/** The pictures of the bottom tabs by the tab's name, 26 points square: plain, and filled for the selected tab. */
const tabIcons = {
  Home: {
    plain: (
      <G {...line}>
        <Path d={HOUSE} />
        <Path d="M10.5 21.5V15.5H15.5V21.5" />
      </G>
    ),
    filled: (
      <>
        <Path d={HOUSE} fill={main} stroke={main} strokeWidth={1.6} strokeLinejoin="round" />
        <Path d="M10.3 22.3V16Q10.3 15 11.3 15H14.7Q15.7 15 15.7 16V22.3Z" fill={colors.white} />
        <Path d="M2.8 12.6 13 3.8 23.2 12.6" {...dark} />
      </>
    ),
  },
  Transactions: {
    plain: (
      <G {...line}>
        <Path d={RECEIPT} />
        <Path d="M9.5 9H16.5M9.5 12.5H16.5M9.5 16H13" />
      </G>
    ),
    filled: (
      <>
        <Path d={RECEIPT} fill={main} stroke={main} strokeWidth={1.6} strokeLinejoin="round" />
        <Path d="M9.5 8.5H16.5M9.5 12H16.5M9.5 15.5H12" {...light} />
        <Circle cx={19.5} cy={18.5} r={5} fill={second} stroke="#EEF5FC" strokeWidth={1.4} />
        <Path d="M17.4 18.6 19 20.1 21.7 17" {...light} strokeWidth={1.4} />
      </>
    ),
  },
  Proposal: {
    plain: (
      <G {...line}>
        <Path d={TURN} />
        <Path d={SHIELD} />
      </G>
    ),
    filled: (
      <>
        <Path d={TURN} {...dark} />
        <Path d={SHIELD} fill={main} stroke={main} strokeWidth={2} strokeLinejoin="round" />
        <Path d="M11.3 13 12.6 14.3 14.8 11.8" {...light} strokeWidth={1.3} />
      </>
    ),
  },
  Helpdesk: {
    plain: (
      <G {...line}>
        <Path d={HEADBAND} />
        {earPieces}
        <Path d={MICROPHONE} />
        <Circle cx={13.8} cy={21.8} r={1.2} />
      </G>
    ),
    filled: (
      <>
        <Path d={`${HEADBAND}${MICROPHONE}`} {...dark} />
        <G fill={main} stroke={main} strokeWidth={1.4}>
          {earPieces}
          <Circle cx={13.8} cy={21.8} r={1.3} />
        </G>
      </>
    ),
  },
  Customers: {
    plain: (
      <G {...line}>
        <Circle cx={10} cy={8.6} r={3.8} />
        <Path d={BODY} />
        <Path d="M16.4 5.2A3.6 3.6 0 0 1 16.4 12M18.8 15.4Q22.6 16.6 22.6 21H20" />
      </G>
    ),
    filled: (
      <>
        <G fill={second}>
          <Circle cx={16.8} cy={8.8} r={3.6} />
          <Path d="M14 21.8V15.2Q23.4 13.4 23.4 21Q23.4 21.8 22.6 21.8Z" />
        </G>
        <G fill={main} stroke="#EEF5FC" strokeWidth={1.4}>
          <Circle cx={10} cy={8.4} r={4.8} />
          <Path d="M2.6 21.2Q2.6 14.2 10 14.2 17.4 14.2 17.4 21.2 17.4 22.5 16.2 22.5H3.8Q2.6 22.5 2.6 21.2Z" />
        </G>
      </>
    ),
  },
};
export type TabName = keyof typeof tabIcons;

/** The circle behind the selected tab's icon. */
export const BottomIconFocused = ({ children }: { children: ReactNode }) => (
  <Gradient colors={['#F0F7FC', '#ECF2FD']} style={styles.circle}>
    {children}
  </Gradient>
);

export function TabIcon({ name, focused }: { name: TabName; focused: boolean }) {
  const icon = (
    <Svg width={26} height={26} viewBox="0 0 26 26">
      {tabIcons[name][focused ? 'filled' : 'plain']}
    </Svg>
  );
  return focused ? <BottomIconFocused>{icon}</BottomIconFocused> : icon;
}

const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
