import { type RefObject, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { listbox } from '../../platform/focus';
import { KeyboardRoom } from '../../platform/KeyboardScroll';
import { Spinner } from '../../platform/Spinner';
import { Text, TextInput } from '../../platform/Text';
import { browserFrame } from '../../utils/scale';
import { Layer } from '../Layers';
import { RetryNote } from './RetryNote';

type Box = { x: number; y: number; width: number; height: number };

/** Ends a long list in the middle of a row, with a search box and without: so it doesn't look finished. */
const MOST = 320;
/** Where neither side of the field has this much room, the list covers the field. */
const LEAST = 180;
const NARROWEST = 180;
const GAP = 2;

const within = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Where a list of this height stands in the room: below its field, or above it if only there it finds more room. */
export function placeOf(field: Box, room: Box, wanted: number) {
  const top = field.y - room.y - GAP;
  const bottom = field.y - room.y + field.height + GAP;
  const below = room.height - bottom;
  const height = Math.min(wanted, room.height, Math.max(below, top, LEAST));
  const isAbove = below < height && top > below;
  const start = within(isAbove ? top - height : bottom, room.height - height);
  const width = Math.max(field.width, NARROWEST);
  return {
    left: within(field.x - room.x, room.width - width),
    width,
    maxHeight: height,
    // With fewer choices left by a search it shrinks towards its field.
    ...(isAbove ? { bottom: room.height - start - height } : { top: start }),
  };
}

const boxOf = (view: RefObject<View | null>) =>
  new Promise<Box>((resolve) =>
    view.current?.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\s\u0300-\u036f]/g, '');

const LINE = 18;
const LETTERS_A_LINE = 20;
/** Known before it is drawn, so that a long list can begin at any of its rows. */
const heightOf = (label: string) => 12 + LINE * Math.max(2, Math.ceil(label.length / LETTERS_A_LINE));
const SEARCH = 53;
const BORDERS = 2;

export type Choice = { label: string; isChosen: boolean; isDisabled?: boolean; onPress: () => void };

type Props = {
  id: string;
  /** What is chosen here. */
  name?: string;
  field: RefObject<View | null>;
  choices: Choice[];
  hasSearch?: boolean;
  isLoading: boolean;
  /** For a list whose choices have to be loaded. */
  onRetry?: () => void;
  onClose: () => void;
};

/** The open list of a drop-down. */
export function ChoiceList({ id, name, field, choices, hasSearch, isLoading, onRetry, onClose }: Props) {
  const insets = useSafeAreaInsets();
  const room = useRef<View>(null);
  const [boxes, setBoxes] = useState<[field: Box, room: Box]>();
  const [typed, setTyped] = useState('');
  const canSearch = hasSearch && choices.length > 0;

  const found = typed ? choices.filter(({ label }) => plain(label).includes(plain(typed))) : choices;
  const ends = [0];
  for (const { label } of found) ends.push(ends.at(-1)! + heightOf(label));
  const all = choices.reduce((sum, { label }) => sum + heightOf(label), BORDERS + (canSearch ? SEARCH : 0));
  // Just before the chosen one. Once the list has gone there it must forget it: else its top, reached at once, stays blank.
  const [start, setStart] = useState(() =>
    all > MOST ? Math.max(0, choices.findIndex(({ isChosen }) => isChosen) - 2) : 0,
  );
  const place = boxes && placeOf(...boxes, Math.min(MOST, Math.max(all, heightOf(''))));

  // The keyboard may come or go while the list is open, and the page with the field may move then.
  const measure = () => void Promise.all([boxOf(field), boxOf(room)]).then(setBoxes);
  return (
    <Layer name={name} onBack={onClose}>
      <View
        testID="backdrop"
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
      />
      <KeyboardRoom pointerEvents="box-none" style={[styles.fill, browserFrame]}>
        <View
          ref={room}
          onLayout={measure}
          pointerEvents="box-none"
          style={[styles.fill, styles.room, { marginTop: insets.top + 4, marginBottom: insets.bottom + 4 }]}
        >
          <View style={[styles.list, place ?? styles.unplaced, place && 'bottom' in place && styles.upwards]}>
            {canSearch && (
              <TextInput
                accessibilityLabel={`Search ${name ?? ''}`}
                placeholder="Search..."
                placeholderTextColor={colors.hintColor}
                value={typed}
                onChangeText={setTyped}
                autoCorrect={false}
                style={styles.search}
              />
            )}
            <View {...listbox} id={id} accessibilityLabel={name} style={styles.choices}>
              <FlatList
                key={typed} // what is found begins at the top
                data={found}
                keyExtractor={(_, index) => String(index)}
                getItemLayout={(_, index) => ({
                  index,
                  offset: ends[index],
                  length: ends[index + 1] - ends[index],
                })}
                initialScrollIndex={start}
                onScroll={() => setStart(0)}
                initialNumToRender={25}
                persistentScrollbar // tells on Android that the list goes on, wherever it ends
                keyboardShouldPersistTaps="handled"
                renderItem={({ item }) => <Option {...item} />}
                ListEmptyComponent={
                  <View style={styles.nothing}>
                    {isLoading ? (
                      <Spinner color={colors.primary} />
                    ) : onRetry && !typed ? (
                      <RetryNote text="There are no choices yet." onPress={onRetry} />
                    ) : (
                      <Text style={styles.hint}>{typed ? 'Nothing found' : 'Nothing to choose from'}</Text>
                    )}
                  </View>
                }
              />
            </View>
          </View>
        </View>
      </KeyboardRoom>
    </Layer>
  );
}

const Option = ({ label, isChosen, isDisabled = false, onPress }: Choice) => (
  <Pressable
    role="option"
    aria-selected={isChosen}
    disabled={isDisabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.option,
      { height: heightOf(label) },
      (isChosen || pressed) && styles.chosen,
      isDisabled && styles.disabled,
    ]}
  >
    <Text style={styles.text}>{label}</Text>
  </Pressable>
);

const font = { fontSize: 14, fontFamily: fonts.montserratRegular };
const styles = StyleSheet.create({
  fill: { flex: 1 },
  room: { marginHorizontal: 4 },
  list: {
    position: 'absolute',
    borderRadius: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#E3E8F4',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
  },
  upwards: { flexDirection: 'column-reverse' },
  unplaced: { opacity: 0, maxHeight: MOST },
  search: {
    ...font,
    height: 41,
    flexShrink: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    margin: 6,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: '#DDDDDD',
    color: colors.black,
  },
  choices: { flexShrink: 1 },
  option: { justifyContent: 'center', paddingHorizontal: 16 },
  chosen: { backgroundColor: '#FFF3E4' },
  disabled: { opacity: 0.4 },
  text: { ...font, lineHeight: LINE, color: colors.black },
  nothing: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
  hint: { ...font, color: colors.hintColor },
});
