import { Pressable, StyleSheet, View } from 'react-native';

import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Image } from '../../../platform/Image';

const BLUE = '#227dce';

type ButtonProps = { label: string; icon: GlyphName; onPress?: () => void };

const Button = ({ label, icon, onPress }: ButtonProps) =>
  onPress && (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <ZVImage name={icon} size={22} color={BLUE} />
      <ZVText fontType="bold" color={BLUE} style={styles.label}>
        {label}
      </ZVText>
    </Pressable>
  );

type Props = Partial<Record<'onZoom' | 'onDownload' | 'onShare' | 'onEdit', () => void>> & {
  /** The picture's address. */
  uri?: string;
};

/** A poster with what the partner can do with it. */
export const ChildItem = ({ uri, onZoom, onDownload, onShare, onEdit }: Props) => (
  <View style={styles.card}>
    <Pressable
      accessibilityRole={onZoom ? 'button' : 'image'}
      accessibilityLabel="Poster"
      disabled={!onZoom}
      onPress={onZoom}
    >
      <Image source={{ uri }} resizeMode="stretch" style={styles.picture} />
    </Pressable>
    {(onDownload || onShare || onEdit) && (
      <View style={styles.row}>
        <Button label="Download" icon="file-download" onPress={onDownload} />
        <Button label="Share" icon="share" onPress={onShare} />
        <Button label="Edit" icon="edit" onPress={onEdit} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  picture: { width: '100%', height: 200 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { fontSize: 15 },
});
