import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { CardView } from '../../../components/cards/CardView';

type Frame = { style?: StyleProp<ViewStyle>; boderColor?: string; children?: ReactNode };
type Props = Frame & { disabled?: boolean; onPress?: () => void };

/** A card that can be tapped as a whole. */
export const CardViewEarning = ({ disabled = true, onPress, ...card }: Props) => (
  <Pressable accessibilityRole="button" disabled={disabled} onPress={() => onPress?.()}>
    <CardView {...card} />
  </Pressable>
);

/** The same card without taps, with a picture in its lower right corner. */
export const CardViewNewMeeting = (card: Frame & { image?: ReactNode }) => <CardView {...card} />;
