import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../components/cards/NoDataFound';
import { RetryNote } from '../../components/kit/RetryNote';
import { usePager } from '../../components/list/pager';
import { Entry } from '../../components/list-picker/Entry';
import { SearchBox } from '../../components/list-picker/SearchBox';
import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { type Thunk, useAppDispatch } from '../../store';
import { useOwnScreen } from '../../utils/navigation';
import { readRows } from '../../utils/rows';
import { searchCity, searchPincode } from './actions/profile';
import type { CityEntry, PincodeEntry } from './slices/profile';

type Params = {
  /** What is looked up: "PRIMARY_CITY", "SECONDARY_CITY", "PRIMARY_PINCODE" or "SECONDARY_PINCODE". */
  key?: string;
  /** The route that gets the picked place, under this name among its parameters. */
  currentScreen: string;
  keyToDetectUpdate: string;
};
type Place = Partial<CityEntry & PincodeEntry>;
type Row = { name?: string; place: Place };

type Kind = {
  maxLength: number;
  inputMode?: 'numeric';
  /** So many characters begin the search. */
  from: number;
  search: (text: string) => Thunk<Promise<Place[] | undefined>>;
  nameOf: (place: Place) => string | undefined;
};

const city: Kind = { maxLength: 30, from: 3, search: searchCity, nameOf: (place) => place.city };
const pincode: Kind = {
  maxLength: 6,
  inputMode: 'numeric',
  from: 2,
  search: searchPincode,
  nameOf: (place) => place.pincode,
};
const kinds = new Map<string | undefined, Kind>([
  ['PRIMARY_CITY', city],
  ['SECONDARY_CITY', city],
  ['PRIMARY_PINCODE', pincode],
  ['SECONDARY_PINCODE', pincode],
]);

/** Looks up a city or a pin code, and hands it back to the screen that asked. */
export function Search() {
  const { key, currentScreen, keyToDetectUpdate } = useRoute<RouteProp<{ SearchScreen: Params }>>().params;
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [text, setText] = useState('');
  const kind = kinds.get(key);
  const { pager, rows, running, hasFailed } = usePager<Row, { of: Kind; typed: string }>(
    async ({ of, typed }) => {
      const places = await dispatch(of.search(typed));
      const found = readRows<Place>(places).map((place) => ({ name: of.nameOf(place), place }));
      return places && { rows: found, hasMore: false };
    },
  );

  const search = (typed: string) => {
    setText(typed);
    if (kind && typed.length >= kind.from) void pager.load({ of: kind, typed });
  };
  const pick = useCallback(
    ({ place }: Row) => ownScreen.popTo(currentScreen, { [keyToDetectUpdate]: place }),
    [ownScreen, currentScreen, keyToDetectUpdate],
  );

  return (
    <View style={styles.screen}>
      <SearchBox
        text={text}
        onChangeText={search}
        placeholder="Search here"
        maxLength={kind?.maxLength ?? 50}
        inputMode={kind?.inputMode}
      />
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Entry item={item} onChoose={pick} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          hasFailed ? <RetryNote text="The list did not load." onPress={() => void pager.retry()} /> : null
        }
        ListEmptyComponent={
          running ? (
            <Spinner size="large" color={colors.primary} style={styles.spinner} />
          ) : hasFailed ? null : (
            <NoDataFound message="No data found" />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flexGrow: 1, paddingBottom: 16 },
  spinner: { margin: 24 },
});
