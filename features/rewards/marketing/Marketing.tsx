import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Dropdown } from '../../../components/kit/Dropdown';
import { Loader } from '../../../components/kit/Loader';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { TabBar } from '../../../components/search/TabBar';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { Gradient } from '../../../platform/Gradient';
import { useAppDispatch, useAppSelector } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { isIOS } from '../../../utils/platform';
import { readRows } from '../../../utils/rows';
import {
  getCollateralList,
  getListTag,
  personalizeMarketingList,
  resetCollateralList,
  saveEditDownload,
  setCategoryIndex,
  setTabIndex,
} from '../actions/marketing';
import type {
  CollateralItem,
  CollateralType,
  MarketingFilters,
  MarketingLanguage,
  MarketingTag,
} from '../slices/marketing';
import { ButtonTags } from './ButtonTags';
import { CategoryRow } from './CategoryRow';
import { Element, type PosterUse } from './Element';
import { drawnPoster, savePoster, sharePoster } from './picture';

const GENERIC = { id: 0, title: 'Generic' };
const PERSONALIZED = { id: 1, title: 'Personalized' };

const firstCategory = (filters?: MarketingFilters) =>
  readRows<CollateralType>(filters?.collateral)[0]?.collateralTypeID ?? 0;

type Choice = {
  collateralTypeID: CollateralType['collateralTypeID'];
  tagID: MarketingTag['tagsID'];
  languageID: MarketingLanguage['languageID'];
};

/** Ready-made posters to share with customers, and those that carry the partner's own name. */
export function Marketing() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const id = usePartnerCode();
  const stored = useAppSelector(({ app }) => app.marketing);
  const filters = stored.collateralType as MarketingFilters | undefined;
  /** Those of the choice below. Another screen of posters, opened on top, leaves its own in the store. */
  const [posters, setPosters] = useState((stored.collateral as { data?: unknown } | undefined)?.data);
  const [tab, setTab] = useState(GENERIC);
  /** Missing until the filters have come. */
  const [chosen, setChosen] = useState<Choice>();
  const choice = chosen ?? { collateralTypeID: firstCategory(filters), tagID: 0, languageID: 0 };

  const loadPosters = async (body: Choice) => {
    setChosen(body);
    setPosters([]);
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_HOME_GENERIC);
    const reply = await dispatch(getCollateralList({ body, type: 'POST' }));
    if (reply) setPosters(reply.data?.data);
    return reply;
  };
  const loadFilters = async () => {
    const reply = await dispatch(getListTag({ body: {}, type: 'POST' }));
    const [tag] = readRows<MarketingTag>(reply?.data?.list_of_tags);
    const [language] = readRows<MarketingLanguage>(reply?.data?.list_of_languages);
    if (!tag || !language) return reply;
    const collateralTypeID = firstCategory(reply?.data);
    return loadPosters({ collateralTypeID, tagID: tag.tagsID, languageID: language.languageID });
  };
  const loadOwn = () => {
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_HOME_PERSONALIZED);
    return dispatch(personalizeMarketingList({ id, pageNo: 1, pageSize: 10 }));
  };
  const { isLoading, hasFailed, load, reload } = useLoad((ask: () => Promise<unknown> = loadFilters) =>
    ask(),
  );
  useEffect(() => {
    void dispatch(setCategoryIndex(0));
    dispatch(setTabIndex(0));
  }, [dispatch]);
  const choose = (changed: Partial<Choice>) => load(() => loadPosters({ ...choice, ...changed }));

  const changeTab = (next: typeof GENERIC) => {
    setTab(next);
    dispatch(resetCollateralList());
    if (next === PERSONALIZED) load(loadOwn);
    else if (chosen) choose({});
    else load(loadFilters);
  };

  const { submit: draw, isSubmitting } = useSubmit(async (poster: CollateralItem, use: PosterUse) => {
    const body = {
      name: poster.name ?? '',
      phoneNumber: poster.mobileNumber ?? '',
      collateralID: poster.collateralID || '',
      languageID: poster.languageID ?? '',
      type: 2 as const,
    };
    const reply = await dispatch(saveEditDownload({ body, type: 'POST' }));
    if (!reply || !navigation.isFocused()) return;
    const picture = drawnPoster(reply.data);
    if (!picture) return alert('Please try after sometime, server not respond ');
    // On iOS a saved file would lie where only the app finds it; the share sheet offers the photo album.
    if (use === 'download' && !isIOS) return savePoster(picture);
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_IMAGE_URL);
    await sharePoster(picture, 'header');
  });

  const isGeneric = tab === GENERIC;
  const hasCategories = Array.isArray(filters?.collateral);
  const note = hasFailed ? <RetryNote text="The posters did not load." onPress={reload} /> : null;
  return (
    <Gradient colors={['#8b9aad', '#e6e6e6']} style={styles.screen}>
      <Loader isLoading={isLoading || isSubmitting} />
      {isGeneric && hasCategories && (
        <CategoryRow
          categories={readRows(filters?.collateral)}
          selected={choice.collateralTypeID}
          onChange={(collateralTypeID) => {
            ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_BANER);
            choose({ collateralTypeID });
          }}
        />
      )}
      <TabBar
        tabData={[GENERIC, PERSONALIZED]}
        onChange={changeTab}
        reportsEveryTap
        containerStyle={styles.tabs}
        textContainerStyle={styles.tab}
        textStyle={styles.tabTitle}
        selectedStyle={styles.selectedTab}
        selectedTextStyle={styles.selectedTitle}
      />
      {!isGeneric && (
        <Element
          data={readRows((stored.personalizeData as { result?: unknown } | undefined)?.result)}
          isLoading={isLoading}
          note={note}
          handeleDownload={draw}
        />
      )}
      {isGeneric && !hasCategories && (
        <View style={styles.nothing}>
          {note}
          {!isLoading && !note && (
            <ZVText size="xLarge" color={colors.white}>
              No Data found.
            </ZVText>
          )}
        </View>
      )}
      {isGeneric && hasCategories && (
        <>
          <View style={styles.row}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={styles.tags}
              contentContainerStyle={styles.chips}
            >
              {readRows<MarketingTag>(filters?.list_of_tags).map((tag, index) => (
                <RowGuard
                  key={index}
                  row={tag}
                  render={(item) => (
                    <ButtonTags
                      item={item}
                      tagSelected={choice.tagID}
                      onPress={() => {
                        ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_TAG);
                        choose({ tagID: item.tagsID });
                      }}
                    />
                  )}
                />
              ))}
            </ScrollView>
            <Dropdown
              accessibilityLabel="Language"
              placeholder="English"
              data={readRows<MarketingLanguage>(filters?.list_of_languages)}
              labelField="langName"
              valueField="languageID"
              value={choice.languageID}
              onChange={({ languageID }: MarketingLanguage) => {
                ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_LANGUAGES);
                choose({ languageID });
              }}
              selectedTextStyle={styles.language}
              style={styles.languages}
            />
          </View>
          <Element
            data={readRows(posters)}
            isLoading={isLoading}
            note={note}
            languageId={choice.languageID}
          />
        </>
      )}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tabs: { height: 50, backgroundColor: colors.white },
  tab: { borderRadius: 0 },
  tabTitle: { fontSize: 18 },
  selectedTab: { backgroundColor: colors.white, borderBottomWidth: 1.5, borderColor: colors.accent },
  selectedTitle: { color: colors.accent },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 10, paddingRight: 12 },
  tags: { flex: 1 },
  chips: { gap: 8, paddingHorizontal: 12 },
  languages: {
    width: '25%',
    minWidth: 88,
    height: 44,
    paddingHorizontal: 6,
    borderBottomWidth: 0.5,
    borderColor: colors.lightgray,
    backgroundColor: colors.white,
  },
  language: { fontSize: 12, fontFamily: fonts.montserratMedium, color: colors.textColor },
});
