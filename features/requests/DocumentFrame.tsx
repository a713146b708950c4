import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../components/kit/Icon';
import { colors } from '../../config/colors';

type Props = {
  /** What a screen reader calls the document. */
  name: string;
  isRemovable: boolean;
  onRemove?: () => void;
  children: ReactNode;
};

/** The card around one document of a request, with a cross that takes it away. */
export const DocumentFrame = ({ name, isRemovable, onRemove, children }: Props) => (
  <View style={styles.card}>
    {children}
    {isRemovable && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Remove ${name}`}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icon name="cancel" size={24} color={colors.textColor} style={styles.cross} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: '#D3DFFF',
    borderRadius: 14,
  },
  remove: { position: 'absolute', top: -10, right: -10, width: 44, height: 44, alignItems: 'flex-end' },
  cross: { borderRadius: 12, backgroundColor: colors.white },
});
