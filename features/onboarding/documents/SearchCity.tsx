import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { Entry } from '../../../components/list-picker/Entry';
import { SearchBox } from '../../../components/list-picker/SearchBox';
import { colors } from '../../../config/colors';
import type { SearchListItem } from '../../../config/masterLists';
import { fetchCityList } from '../../../services/lists/fetchers';
import { useAppDispatch } from '../../../store';
import type { DocumentStack } from './documents';

/** Lets the partner pick the city where he can be reached. */
export function SearchCity() {
  const { selectedCity, callback } = useRoute<RouteProp<DocumentStack, 'SearchCity'>>().params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { reply: cities, isLoading, hasFailed, reload } = useLoad(() => dispatch(fetchCityList()));
  /** Until he types, the name of the chosen city hides no other one. */
  const [typed, setTyped] = useState<string>();

  const shown = useMemo(() => {
    const wanted = (typed ?? '').toLowerCase();
    return cities?.filter(({ name }) => String(name).toLowerCase().includes(wanted));
  }, [cities, typed]);
  const pick = useCallback(
    (city: SearchListItem) => {
      callback(city);
      navigation.goBack();
    },
    [callback, navigation],
  );

  return (
    <View style={styles.screen}>
      <ZVActivityIndicator isLoading={isLoading} />
      <SearchBox
        text={typed ?? String(selectedCity?.name ?? '')}
        onChangeText={setTyped}
        placeholder="Search here"
        maxLength={50}
      />
      <FlatList
        data={shown}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Entry item={item} onChoose={pick} />}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={20}
        contentContainerStyle={styles.list}
        ListHeaderComponent={hasFailed ? <RetryNote text="The list did not load." onPress={reload} /> : null}
        ListEmptyComponent={cities ? <NoDataFound message="No data found" /> : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flexGrow: 1, paddingBottom: 16 },
});
