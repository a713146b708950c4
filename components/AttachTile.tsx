import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../config/colors';
import { Image } from '../platform/Image';
import type { PickedFile } from '../platform/pickers';
import { Spinner } from '../platform/Spinner';
import { useAppDispatch } from '../store';
import { showModal } from '../store/common/plain';
import { Icon } from './kit/Icon';
import { ZVText } from './kit/ZVText';
import type { FormFiles } from './useFormFiles';

type Props = {
  form: FormFiles;
  /** The slot of the form whose file this is. */
  slot: string;
  /** What it shows of its file. */
  shows: 'picture' | 'name';
  /** Stands in the empty tile. */
  label?: string;
  /** Stands under the tile. */
  caption?: string;
  /** What a screen reader calls it where no caption says that. */
  name?: string;
  /** A cross takes the file away. The partner then picks another only once the tile is empty. */
  isRemovable?: boolean;
  /** Which ways to a file the picker offers; camera and gallery unless told otherwise. */
  optionsVisiblity?: { camera?: boolean; gallery?: boolean; document?: boolean };
  style?: StyleProp<ViewStyle>;
};

/** Lets the partner attach a file to a form, and shows it. */
export function AttachTile(props: Props) {
  const { form, slot, shows, label = 'Attach Files', caption, isRemovable, optionsVisiblity, style } = props;
  const { name = caption } = props;
  const dispatch = useAppDispatch();
  const { file, coming } = form.slots[slot] ?? {};
  const isFixed = isRemovable && !!file;
  const pick = () =>
    dispatch(
      showModal('IMAGEPICKER', {
        show: true,
        optionsVisiblity,
        onImageSelect: (picked: PickedFile) => form.add(slot, picked),
      }),
    );

  return (
    <View style={[styles.place, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[name, file?.name ?? label].filter(Boolean).join(', ')}
        aria-busy={!!coming}
        disabled={isFixed}
        style={styles.frame}
        onPress={pick}
      >
        <View style={styles.body}>
          {coming ? (
            <Spinner color={colors.primary} />
          ) : file && shows === 'picture' ? (
            <Image source={{ uri: file.uri }} resizeMethod="resize" style={StyleSheet.absoluteFill} />
          ) : (
            <>
              <Icon name="attach-file" size={22} color={colors.hintColor} style={styles.clip} />
              <ZVText size="small" numberOfLines={2} ellipsizeMode="middle" style={styles.text}>
                {file?.name ?? label}
              </ZVText>
            </>
          )}
        </View>
      </Pressable>
      {caption && (
        <ZVText size="small" style={styles.text}>
          {caption}
        </ZVText>
      )}
      {isFixed && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Remove ${name ?? file.name}`}
          style={styles.remove}
          onPress={() => form.remove(slot)}
        >
          <Icon name="cancel" size={24} color={colors.textColor} style={styles.cross} />
        </Pressable>
      )}
    </View>
  );
}

/** Tiles side by side, one for each slot. */
export const AttachTiles = ({ slots, ...tile }: Omit<Props, 'slot'> & { slots: string[] }) => (
  <View style={styles.tiles}>
    {slots.map((slot) => (
      <AttachTile key={slot} slot={slot} caption="Upload Documents" {...tile} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 10 },
  place: { flex: 1, gap: 4 },
  frame: {
    padding: 5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: colors.hintColor,
    backgroundColor: colors.white,
  },
  body: {
    height: 80,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.smoke,
  },
  clip: { transform: [{ rotate: '180deg' }] },
  text: { textAlign: 'center' },
  remove: { position: 'absolute', top: -8, right: -8, width: 44, height: 44, alignItems: 'flex-end' },
  cross: { borderRadius: 12, backgroundColor: colors.white },
});
