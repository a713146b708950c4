import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVText } from '../../../components/kit/ZVText';
import { TabBar } from '../../../components/search/TabBar';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Spinner } from '../../../platform/Spinner';
import { downloadFile } from '../../../services/downloads';
import { useAppDispatch } from '../../../store';
import { brochureAddress, getBrochures } from '../actions/brochures';

/** A line of business is a folder of its own. */
const lines = ['Motor', 'Health', 'Life'].map((title) => ({ id: title, title }));

/** The products' brochures by line of business. */
export function BrochureView() {
  const dispatch = useAppDispatch();
  const { reply: keys, isLoading, hasFailed, reload } = useLoad(() => dispatch(getBrochures()));
  const [line, setLine] = useState(lines[0].id);

  return (
    <View style={styles.screen}>
      <TabBar
        tabData={lines}
        onChange={({ id }) => setLine(id)}
        containerStyle={styles.bar}
        textContainerStyle={styles.segment}
        textStyle={styles.label}
        selectedStyle={styles.selected}
        selectedTextStyle={styles.selectedLabel}
      />
      {isLoading && <Spinner size="large" color={colors.primary} />}
      {hasFailed && <RetryNote text="The brochures did not load." onPress={reload} />}
      <FlatList
        key={line}
        data={keys?.filter((key) => key.split('/')[0] === line)}
        keyExtractor={(key) => key}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => void downloadFile(brochureAddress(item))}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <ZVText size="large" color={colors.accent}>
              {item.split('/')[2]}
            </ZVText>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 10 },
  bar: { height: 40, marginBottom: 10, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.white },
  segment: { minHeight: 40, borderRadius: 0 },
  label: { fontSize: 14, fontFamily: fonts.montserratBold, color: colors.textColor },
  selected: { backgroundColor: '#FFB171' },
  selectedLabel: { color: colors.white },
  row: { minHeight: 44, padding: 10 },
  pressed: { opacity: 0.6 },
});
