import { Pressable, StyleSheet, View } from 'react-native';

import { box } from '../../components/kit/boxParts';
import { Icon } from '../../components/kit/Icon';
import { ZVText } from '../../components/kit/ZVText';
import { colors } from '../../config/colors';
import { downloadFile } from '../../services/downloads';
import { DocumentFrame } from './DocumentFrame';

type Props = {
  /** The document's address. */
  link?: string;
  title?: string;
  isRemoveActive?: boolean;
  onRemove?: () => void;
};

/** A document that a request carries already: a tap on it downloads and opens it. */
export const DocumentViewCard = ({ link, title = '', isRemoveActive = false, onRemove }: Props) => (
  <DocumentFrame name={title} isRemovable={isRemoveActive} onRemove={onRemove}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Open ${title}`}
      disabled={!link}
      onPress={() => void downloadFile(link)}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <Icon name="picture-as-pdf" size={34} color="#E8505B" />
    </Pressable>
    <View style={[box, styles.title]}>
      <ZVText numberOfLines={1}>{title}</ZVText>
    </View>
  </DocumentFrame>
);

const styles = StyleSheet.create({
  tile: {
    width: 90,
    height: 92,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.hintColor,
    borderRadius: 10,
  },
  pressed: { opacity: 0.6 },
  title: { flex: 1, justifyContent: 'center' },
});
