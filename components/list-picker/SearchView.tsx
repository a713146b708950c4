import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import type { SearchListItem } from '../../config/masterLists';
import { Spinner } from '../../platform/Spinner';
import { fetchList, LIST_CODES, TYPED_LISTS, type ListQuery } from '../../services/lists/codes';
import { resetSearchResponse, resetSearchResult } from '../../services/lists/fetchers';
import { store, useAppDispatch } from '../../store';
import { PlainEmptyMessage } from '../kit/PlainEmptyMessage';
import { RetryNote } from '../kit/RetryNote';
import { useLoad } from '../kit/useLoad';
import { Entry } from './Entry';
import { SearchBox } from './SearchBox';

export type SearchResult = {
  id: SearchListItem['id'];
  name: SearchListItem['name'];
  /** The whole entry. */
  extra: SearchListItem;
  /** The list it was chosen from. */
  type: number;
};
export type SearchParams = {
  /** Which list: one of `LIST_CODES`. */
  type: number;
  queryParams?: ListQuery;
  callback?: (chosen: SearchResult) => void;
  title?: string;
};

/** Long lists of texts. The others are short, or their names are numbers. */
const WITH_SEARCH_BOX = [
  LIST_CODES.MANUFACTURER,
  LIST_CODES.MODEL,
  LIST_CODES.VARIENT,
  LIST_CODES.RTO,
  LIST_CODES.INSURER,
  LIST_CODES.HEALTH_PIN_CODE,
  LIST_CODES.OCCUPATION,
  LIST_CODES.NOMINEE,
  LIST_CODES.CITY,
  LIST_CODES.ENDORSEMENT_CATEGORY,
  LIST_CODES.ENDORSEMENT_SUBCATEGORY,
  LIST_CODES.FINANCIER,
  LIST_CODES.CV_MANUFACTURER,
  LIST_CODES.CV_MODEL,
  LIST_CODES.CV_VARIANT,
  LIST_CODES.GST_CITY,
  LIST_CODES.LIST_CROP_STATE,
  LIST_CODES.LIST_CROP_DISTRICT,
  LIST_CODES.LIST_CROP_BLOCK,
  LIST_CODES.LIST_CROP_GRAM_PANCHAYAT,
  LIST_CODES.LIST_CROP_VILLAGE,
  LIST_CODES.LIST_MODEL_VARIANT,
  LIST_CODES.NOMINEE_RELATION,
  LIST_CODES.LIST_CHILDREN_EDUCATION,
  LIST_CODES.LIST_ACHIVE_GOAL,
  LIST_CODES.LIST_BANK_DETAILS,
  LIST_CODES.CITY_KYC,
  LIST_CODES.LIST_AGE_LIFE,
];

const ALL: SearchListItem = { id: '', name: 'All' };

/** Lets the partner choose an entry of a list, and hands it to the screen that asked. */
export function SearchView() {
  const { type, queryParams, callback } = useRoute().params as SearchParams;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isPinCode = type === LIST_CODES.HEALTH_PIN_CODE;
  const [text, setText] = useState('');
  // Before the list is asked for.
  useLayoutEffect(() => {
    dispatch(resetSearchResult());
    return () => dispatch(resetSearchResponse());
  }, [dispatch]);
  // Its own copy: a screen on top may fill the store with another list.
  const {
    reply: list = [],
    isLoading,
    hasFailed,
    load,
    reload,
  } = useLoad(async (typed?: string) => {
    const answer = await dispatch(fetchList(type, queryParams, typed));
    if (answer === undefined) return undefined;
    const { searchResult, searchResultPin } = store.getState().common;
    return isPinCode ? searchResultPin : searchResult;
  });

  const search = (typed: string) => {
    setText(typed);
    if (TYPED_LISTS.includes(type)) load(typed);
  };
  const choose = useCallback(
    (extra: SearchListItem) => {
      callback?.({ id: extra.id, name: extra.name, extra, type });
      Keyboard.dismiss();
      navigation.goBack();
    },
    [navigation, callback, type],
  );

  const wanted = isPinCode ? '' : text.toLowerCase();
  const entries = (type === LIST_CODES.LIST_LIFE_ACTIVE_PLANS ? [ALL, ...list] : list).filter(
    ({ name }) => !wanted || String(name).toLowerCase().includes(wanted),
  );
  const hint = text.length > 4 ? 'No Data Found' : 'Enter your pincode or city name to search';
  return (
    <View style={styles.screen}>
      {WITH_SEARCH_BOX.includes(type) && <SearchBox text={text} onChangeText={search} />}
      <FlatList
        data={entries}
        // Ids repeat in some lists.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Entry item={item} onChoose={choose} />}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={20}
        contentContainerStyle={styles.list}
        ListHeaderComponent={hasFailed ? <RetryNote text="The list did not load." onPress={reload} /> : null}
        ListEmptyComponent={
          isLoading || hasFailed ? null : <PlainEmptyMessage message={isPinCode ? hint : undefined} />
        }
        ListFooterComponent={
          isLoading ? <Spinner size="large" color={colors.primary} style={styles.spinner} /> : null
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
