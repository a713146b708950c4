import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

type Props = { size: number };

export const Coin = ({ size }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 40 40" style={styles.drawing}>
    <Circle cx={20} cy={20} r={19} fill="#E5A629" />
    <Circle cx={20} cy={18.5} r={17.5} fill="#FFCE51" />
    <Circle cx={20} cy={18.5} r={13} fill="none" stroke="#E5A629" strokeWidth={2} />
    <Path d="M20 10l2.6 5.4 5.9.8-4.3 4.1 1 5.9-5.2-2.8-5.2 2.8 1-5.9-4.3-4.1 5.9-.8z" fill="#FFF3D2" />
  </Svg>
);

export const Diamond = ({ size }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 40 40" style={styles.drawing}>
    <Path d="M10 6h20l8 10-18 20L2 16z" fill="#46BDF4" />
    <Path d="M10 6h20l-4 10H14z" fill="#A9E4FF" />
    <Path d="M14 16h12l-6 20z" fill="#7AD2FB" />
    <Path d="M10 6l4 10H2zM30 6l8 10H26z" fill="#5FC6F7" />
  </Svg>
);

// In a row with a long text a browser would make it smaller.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });
