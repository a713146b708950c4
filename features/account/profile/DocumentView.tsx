import { Pressable, StyleSheet, View } from 'react-native';

import { type GlyphName, ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { downloadFile } from '../../../services/downloads';
import { useAppDispatch } from '../../../store';
import { showModal } from '../../../store/common/plain';
import { isPdf } from '../../../utils/links';
import { widthScale } from '../../../utils/scale';

/** A document of the partner's, to look at or to keep. One without a file has no row. */
export function DocumentView({ title, link }: { title: string; link?: string }) {
  const dispatch = useAppDispatch();
  if (!link || typeof link !== 'string') return null;
  const download = () => void downloadFile(link);
  const look = () => dispatch(showModal('IMAGEVIEWER2', { show: true, imageData: { uri: link } }));
  return (
    <View style={styles.row}>
      <ZVText fontType="medium" color={colors.primary} style={styles.title}>
        {title}
      </ZVText>
      <Action label="View" icon="visibility" of={title} onPress={isPdf(link) ? download : look} />
      <Action label="Download" icon="file-download" of={title} onPress={download} />
    </View>
  );
}

type ActionProps = { label: string; icon: GlyphName; of: string; onPress: () => void };

const Action = ({ label, icon, of, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label} ${of.replace('\n', ' ')}`}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <ZVText color={colors.hintColor} style={styles.label}>
      {label}
    </ZVText>
    <ZVImage name={icon} size={16} color={colors.hintColor} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 4, fontSize: widthScale(12) },
  action: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  label: { fontSize: widthScale(11) },
  pressed: { opacity: 0.5 },
});
