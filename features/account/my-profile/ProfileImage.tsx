/*
 * Draws the head of the profile page: photo, club badge and greeting. The club's name is used in
 * two ways. Its entry in `CLUBS` supplies label and colour for badge and banner, while the
 * greeting uses the name as it came. A partner of the club 'Base' is therefore congratulated but
 * has no badge, because that entry has no colour.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Photo } from '../../../components/pictures/Photo';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fullName } from '../../../utils/names';
import type { ProfileUser } from '../../auth/slices/user';
import { CLUBS, clubRank } from './clubs';

/**
 * Without `onEdit` the pencil isn't drawn; the page leaves it out for certified partners and
 * during an upload.
 */
type Props = {
  partner: ProfileUser;
  /** As the loyalty service names it. */
  club: string;
  /** Lets him change his photo. */
  onEdit?: () => void;
};

/** Greets the partner, with his photo and what his club has made of it. */
export function ProfileImage({ partner, club, onEdit }: Props) {
  // `clubRank` returns 0 for a name it doesn't find, so the lookup has a result for any string.
  // That entry has no colour, which hides badge and banner.
  const { label, color } = CLUBS[clubRank(club)];
  // An empty string and 'NA' both mean no club. The result may be the empty string itself, so it
  // is used as a condition and not rendered.
  const hasClub = club && club !== 'NA';
  return (
    <View style={styles.row}>
      <View>
        <Photo uri={partner.userprofile?.image} size={PHOTO}>
          <IconDisc icon="person" size={PHOTO} color={colors.white} background={colors.skyBlue} />
        </Photo>
        {color && (
          <>
            <IconDisc
              icon="workspace-premium"
              size={32}
              color={colors.white}
              background={color}
              style={styles.badge}
            />
            <View style={[styles.banner, { backgroundColor: color }]}>
              <ZVText size="small" fontType="bold" color={colors.white}>
                {label}
              </ZVText>
            </View>
          </>
        )}
        {onEdit && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Change photo"
            hitSlop={8}
            onPress={onEdit}
            style={styles.pencil}
          >
            <ZVImage name="edit" size={16} color={colors.primaryDark} />
          </Pressable>
        )}
      </View>
      <View style={styles.lines}>
        <ZVText size="large" fontType="bold" color={colors.indigo}>
          {`Hello ${fullName(partner)},`}
        </ZVText>
        <ZVText>
          {hasClub ? `Congrats! You are ${club} Club Partner.` : 'Welcome! Start your journey step by step.'}
        </ZVText>
        <View style={styles.rule} />
      </View>
    </View>
  );
}

/**
 * Photo, placeholder and badge depend on this size. The badge starts at 92 - 34 = 58 and is 32
 * high, so it ends at 90, just above the photo's lower edge. The banner then overlaps the photo by
 * 8.
 */
const PHOTO = 92;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  badge: { position: 'absolute', right: -4, top: PHOTO - 34, borderWidth: 2, borderColor: colors.white },
  banner: {
    alignSelf: 'center',
    marginTop: -8,
    minWidth: 70,
    alignItems: 'center',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  pencil: {
    position: 'absolute',
    top: 0,
    right: -4,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  lines: { flex: 1, gap: 6 },
  rule: { height: 1, marginTop: 4, backgroundColor: '#D3DFFF' },
});
