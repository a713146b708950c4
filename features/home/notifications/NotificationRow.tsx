import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Image } from '../../../platform/Image';
import type { NotificationItem } from '../../../store/common/notifications';
import { openURL } from '../../../utils/links';
import { LinkedText } from './LinkedText';
import { NotificationMedia } from './NotificationMedia';

type Props = {
  item: NotificationItem;
  onPress: (item: NotificationItem) => void;
  onZoom: (item: NotificationItem) => void;
};

export const NotificationRow = memo(function NotificationRow({ item, onPress, onZoom }: Props) {
  const { unread, product_tag_icon, verb, description, is_offers, offer_url, timestamp } = item;
  const time = timestamp && dayjs(timestamp);
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(item)}
        style={({ pressed }) => [styles.message, pressed && styles.pressed]}
      >
        <View
          style={[styles.dot, unread && styles.unread]}
          {...(unread && { accessibilityRole: 'image', accessibilityLabel: 'Unread' })}
        />
        {product_tag_icon ? (
          <Image source={{ uri: product_tag_icon }} style={styles.icon} />
        ) : (
          <IconDisc icon="notifications" size={40} color={colors.white} background={colors.primary} />
        )}
        <View style={styles.texts}>
          <ZVText fontType="bold" color={colors.indigo}>
            {verb}
          </ZVText>
          {!!description && <LinkedText size="small">{description}</LinkedText>}
          {is_offers && (
            <ZVText
              accessibilityRole="link"
              fontType="medium"
              color={colors.accent}
              style={styles.offer}
              onPress={() => offer_url && void openURL(offer_url)}
            >
              View Offers
            </ZVText>
          )}
          {time && time.isValid() && (
            <ZVText size="small" color={colors.hintColor}>
              {time.format('hh:mm A')}
            </ZVText>
          )}
        </View>
      </Pressable>
      <NotificationMedia item={item} onZoom={onZoom} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.smoke, backgroundColor: colors.white },
  message: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingLeft: 8, paddingRight: 16 },
  pressed: { backgroundColor: '#F8FAFF' },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 16 },
  unread: { backgroundColor: colors.accent },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  offer: {
    alignSelf: 'flex-start',
    marginVertical: -4,
    paddingVertical: 12,
    textDecorationLine: 'underline',
  },
});
