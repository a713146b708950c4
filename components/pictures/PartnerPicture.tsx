import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { IconDisc } from './IconDisc';
import { Bust, PORTRAITS } from './Person';

const [partner] = PORTRAITS;
const products = [
  { icon: 'directions-car', color: colors.accent, left: '3%', top: '23%', size: 0.17 },
  { icon: 'favorite', color: '#e8505b', left: '77%', top: '14%', size: 0.19 },
  { icon: 'beach-access', color: colors.skyBlue, left: '82%', top: '47%', size: 0.15 },
  { icon: 'currency-rupee', color: colors.primary, left: '7%', top: '54%', size: 0.14 },
] as const;

/** A partner at work with his phone, among what he sells. A circle. */
export const PartnerPicture = ({ size }: { size: number }) => (
  <View style={{ width: size, height: size }}>
    <View style={[StyleSheet.absoluteFill, { borderRadius: size / 2, overflow: 'hidden' }]}>
      <Svg width={size} height={size} viewBox="0 0 360 360">
        <Rect width={360} height={360} fill="#e6f2fd" />
        <Circle cx={180} cy={170} r={138} fill="#d5e9fb" />
        <Path d="M20 300V232H52V206H86V190H112V300ZM250 300V178H278V214H304V236H340V300Z" fill="#bfdcf6" />
        <Path
          d="M62 216H76M62 232H76M62 248H76M94 204H104M94 220H104M260 194H268M260 210H268M288 228H296M288 244H296M314 250H326"
          stroke="#e6f2fd"
          strokeWidth={6}
        />
        <G transform="translate(46 46) scale(2.68)">
          <Bust {...partner} />
        </G>
        <G transform="translate(232 250) rotate(-10)">
          <Rect x={-27} y={-46} width={54} height={92} rx={9} fill="#12263f" />
          <Rect x={-22} y={-39} width={44} height={78} rx={4} fill={colors.white} />
          <Path d="M0-28 15-22V-8C15 3 8 9 0 13-8 9-15 3-15-8V-22Z" fill={colors.primary} />
          <Path
            d="M-7-9-2-4 7-14"
            fill="none"
            stroke={colors.white}
            strokeWidth={4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <Rect x={-15} y={20} width={30} height={4} rx={2} fill="#d5e9fb" />
          <Path
            d="M-30 14Q-18 12-18 18-18 23-29 23M-30 27Q-17 25-17 31-17 36-28 36M30 4Q40 22 34 54L-14 60Q-36 52-31 40"
            fill={partner.skin}
            stroke={partner.shade}
            strokeWidth={1.5}
          />
        </G>
      </Svg>
    </View>
    {products.map(({ icon, color, left, top, size: share }) => (
      <IconDisc
        key={icon}
        icon={icon}
        size={size * share}
        color={color}
        background={colors.white}
        style={[styles.product, { left, top }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ product: { position: 'absolute', ...baseStyle.shadow } });
