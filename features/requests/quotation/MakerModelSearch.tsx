import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../../components/kit/Icon';
import { RetryNote } from '../../../components/kit/RetryNote';
import { Entry } from '../../../components/list-picker/Entry';
import { SearchBox } from '../../../components/list-picker/SearchBox';
import { usePager } from '../../../components/list/pager';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { useAppDispatch } from '../../../store';
import { debounce } from '../../../utils/debounce';
import { useOwnScreen } from '../../../utils/navigation';
import { getMakerModel, getMakerModelCV } from '../actions/vehicles';
import type { MakeModelRow } from '../slices/records';

type Params = {
  /** What the field starts with. */
  searchText?: string;
  /** Set for commercial vehicles: 1 PCV, 2 GCV, 3 MISC-D. */
  commercialVehicleClass?: number;
  /** The name of a class for special uses. */
  vehicleClass?: string;
};

const PAUSE = 300;
const FEWEST = 4;

/** Finds a vehicle by its name. The chosen one goes back to the quotation form as its parameter `searchText`. */
export function MakerModelSearch() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const {
    searchText = '',
    commercialVehicleClass,
    vehicleClass,
  } = useRoute<RouteProp<{ MakerModelSearch: Params | undefined }>>().params ?? {};
  const [text, setText] = useState(String(searchText));
  const { pager, rows, running, hasFailed } = usePager<MakeModelRow, string>(async (term) => {
    const found = await dispatch(
      commercialVehicleClass
        ? getMakerModelCV(term, commercialVehicleClass, vehicleClass)
        : getMakerModel(term),
    );
    return found && { rows: found, hasMore: false };
  });
  const [searchLater] = useState(() => debounce((typed: string) => void pager.load(typed.trim()), PAUSE));
  useEffect(() => searchLater.cancel, [searchLater]);
  const search = (typed: string) => {
    if (typed.length >= FEWEST) searchLater(typed);
  };
  const choose = useCallback(
    (row: MakeModelRow) => ownScreen.popTo('OfflineRaiseRequest', { searchText: row }),
    [ownScreen],
  );

  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <View style={styles.box}>
          <SearchBox
            text={text}
            placeholder="Search here"
            maxLength={50}
            onChangeText={(typed) => {
              setText(typed);
              search(typed);
            }}
          />
        </View>
        {running ? (
          <Spinner color={colors.primary} style={styles.button} />
        ) : (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Search"
            onPress={() => search(text)}
            style={[styles.button, styles.disc]}
          >
            <Icon name="search" size={24} color={colors.white} />
          </Pressable>
        )}
      </View>
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Entry item={item} onChoose={choose} />}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          hasFailed ? <RetryNote text="The list did not load." onPress={() => void pager.retry()} /> : null
        }
        initialNumToRender={20}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  box: { flex: 1 },
  button: { width: 44, height: 44, marginTop: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.primary,
  },
});
