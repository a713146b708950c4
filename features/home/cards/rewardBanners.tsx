import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { GiftBox } from '../../../components/pictures/GiftBox';
import { Pulse } from '../../../components/Pulse';
import { colors } from '../../../config/colors';
import { Gradient } from '../../../platform/Gradient';
import { useAppDispatch, useAppSelector } from '../../../store';
import { heightScale } from '../../../utils/scale';
import { getScratchCountApi } from '../../rewards/actions/loyalty';

type Props = { onPress?: () => void };
type BannerProps = Props & {
  label: string;
  from: string;
  to: string;
  picture: ReactNode;
  children: ReactNode;
};

const Banner = ({ label, from, to, picture, onPress, children }: BannerProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={() => onPress?.()}>
    <Gradient colors={[from, to]} to="bottom right" style={styles.banner}>
      <ZVText size="xLarge" fontType="bold" color={colors.white} style={styles.label}>
        {label}
      </ZVText>
      {picture}
    </Gradient>
    {children}
  </Pressable>
);

/** Leads to the contest that is running. */
export const LoyaltyCard = ({ onPress }: Props) => (
  <Banner
    label="Win in this month's contest"
    from="#5B3FD6"
    to="#2F86D5"
    picture={<ZVImage name="emoji-events" size={72} color="#FFD58A" />}
    onPress={onPress}
  >
    <View style={styles.live}>
      <Pulse>
        <ZVImage name="sensors" size={16} color={colors.white} />
      </Pulse>
      <ZVText size="small" fontType="bold" color={colors.white}>
        Live
      </ZVText>
    </View>
  </Banner>
);

/** Leads to the scratch cards and tells how many wait. */
export function ScratchCard({ onPress }: Props) {
  const dispatch = useAppDispatch();
  const count = useAppSelector((state) => state.app.loyalty.scratchcardCount?.scratch_card_count);
  useEffect(() => void dispatch(getScratchCountApi()), [dispatch]);
  return (
    <Banner
      label="Scratch and win"
      from="#F27F21"
      to="#FFB171"
      picture={<GiftBox size={90} />}
      onPress={onPress}
    >
      {!!count && (
        <View style={styles.badge}>
          <ZVText size="small" fontType="bold" color={colors.white}>
            {count}
          </ZVText>
        </View>
      )}
    </Banner>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: heightScale(130),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: 20,
  },
  label: { flex: 1 },
  live: {
    position: 'absolute',
    top: 10,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#E02B2B',
  },
  badge: {
    position: 'absolute',
    top: -6,
    right: -4,
    minWidth: 28,
    height: 28,
    paddingHorizontal: 6,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    borderWidth: 2,
    borderColor: colors.white,
  },
});
