import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { downloadFile } from '../../../services/downloads';

type Props = {
  heading?: string;
  /** Their addresses; one that is missing leaves its document out. */
  files: (string | undefined)[];
};

/** Documents side by side, to be downloaded. */
export const Downloads = ({ heading, files }: Props) => (
  <View>
    {heading && <ZVText fontType="medium">{heading}</ZVText>}
    <ScrollView horizontal contentContainerStyle={styles.row}>
      {files.map(
        (file, place) =>
          !!file && (
            <Pressable
              key={place}
              accessibilityRole="button"
              accessibilityLabel="Download"
              onPress={() => void downloadFile(file)}
              style={({ pressed }) => [styles.file, pressed && styles.pressed]}
            >
              <Icon name="file-download" size={20} color={colors.primary} />
              <ZVText size="small" fontType="medium" color={colors.primary}>
                Download
              </ZVText>
            </Pressable>
          ),
      )}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 6 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 10,
  },
  pressed: { opacity: 0.6 },
});
