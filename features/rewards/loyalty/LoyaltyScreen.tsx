import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { Paged } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import { GiftBox } from '../../../components/pictures/GiftBox';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { FilterButton } from '../../../components/search/FilterButton';
import { FilterSheet } from '../../../components/search/FilterSheet';
import { appConfig } from '../../../config/appConfig';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { usePartner } from '../../../store/partner';
import { openURL } from '../../../utils/links';
import { navigate } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { getCarousalLoyalty, getLoyaltyHistory } from '../actions/coins';
import { getLoyaltyDashboard } from '../actions/loyalty';
import type { LeaderboardEntry, LoyaltyBannerItem, LoyaltyHistoryItem } from '../slices/loyalty';
import { ClubCard, COINS } from './ClubCard';
import {
  isFiltered,
  List,
  TASK_STATUS_FILTER,
  TRANSACTION_STATUS_FILTER,
  useLists,
  type Wanted,
} from './lists';
import { LoyaltyInfo } from './LoyaltyInfo';
import { LoyaltyTabBar, TAB_DATA } from './LoyaltyTabBar';
import { Panel } from './Panel';
import { PointsStatement } from './PointsStatement';
import { Poster, WheelPicture } from './Poster';
import { RankCard } from './RankCard';
import { ResentHistory } from './rows';
import { TaskOverView } from './TaskOverView';
import { useCoinsChanged } from './useCoinsChanged';
import { useShop } from './useShop';
import { VoucherCarousel } from './VoucherCarousel';

const drawHistory = (row: LoyaltyHistoryItem) => <ResentHistory {...row} />;

/** How near the lists must be for their filter to show. */
const NEAR = 400;

/** The partner's rewards: his balances, the games, his rank, tasks and transactions, and the shop. */
export function LoyaltyScreen() {
  const dispatch = useAppDispatch();
  const user = usePartner();
  const [banners, setBanners] = useState<LoyaltyBannerItem[]>([]);
  const [info, setInfo] = useState({ isOpen: false, balanceType: COINS });
  const { openShop, isOpening } = useShop();

  const balances = useLoad((isBackground?: boolean) => dispatch(getLoyaltyDashboard({ isBackground })));
  const dashboard = balances.reply;
  const history = useLoad(() => dispatch(getLoyaltyHistory()));
  useEffect(() => {
    void dispatch(getCarousalLoyalty()).then((reply) => setBanners(readRows(reply?.BEST_DEALS)));
  }, [dispatch]);

  const scroll = useRef<ScrollView>(null);
  const listsTop = useRef(Infinity);
  const [isNear, setNear] = useState(false);
  const pager = useLists();
  const [wanted, setWanted] = useState<Wanted>({ tab: TAB_DATA.task });
  const { tab, selection } = wanted;
  const [isFiltering, setFiltering] = useState(false);
  const ask = (next: Wanted) => {
    setWanted(next);
    void pager.load(next);
  };
  const begin = useEffectEvent(() => void pager.load(wanted));
  useEffect(() => begin(), []);
  useCoinsChanged(() => {
    balances.load(true);
    if (tab === TAB_DATA.transaction) void pager.reload();
  });

  const shop = (event: string) => () => {
    void openShop();
    reportEvent(event);
  };
  const open = (event: string, route: string, params?: object) => () => {
    navigate(route, params);
    reportEvent(event);
  };
  const own = readRows<LeaderboardEntry>(dashboard?.leader_board).findLast(({ is_self }) => is_self);

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setNear(nativeEvent.contentOffset.y > listsTop.current - NEAR)}
        contentContainerStyle={styles.content}
      >
        <Text style={styles.welcome}>
          {` Welcome, ${user?.ams_cache_data?.first_name ?? ''} ${user?.ams_cache_data?.last_name ?? ''} 👋`}
        </Text>
        <Text style={styles.text}>
          Presenting exclusively tailored Loyalty Program features designed specifically for you.
        </Text>
        {balances.hasFailed && (
          <View style={styles.failed}>
            <RetryNote text="Your balances did not load." onPress={balances.reload} />
          </View>
        )}
        {dashboard && (
          <>
            <RowGuard
              row={dashboard}
              render={({ redeemable_coins, redeemable_diamonds }) => (
                <ClubCard
                  coin={redeemable_coins}
                  diamonds={redeemable_diamonds}
                  onRedeemPress={shop(Events.LOYALTY_SHOP_TELVO_HEADER)}
                  OpenModel={(balanceType) => setInfo({ isOpen: true, balanceType })}
                />
              )}
            />
            <RowGuard
              row={dashboard.tasks_overview}
              render={(tasks) => (
                <TaskOverView
                  completed={tasks?.completed ?? 0}
                  pending={tasks?.pending ?? 0}
                  completionPercent={tasks?.completion_percent ?? 0}
                />
              )}
            />
          </>
        )}
        <LoyaltyInfo
          isVisible={info.isOpen}
          balanceType={info.balanceType}
          closeModal={() => setInfo({ ...info, isOpen: false })}
          onShoptelvo={shop(Events.LOYALTY_SHOP_TELVO_HEADER)}
        />
        <Poster
          title="Quiz of the day"
          text="Answer right and earn 100 coins."
          ground={['#175CBE', '#46BDF4']}
          height={180}
          drawing={<IconDisc icon="quiz" size={110} color="#175CBE" background={colors.white} />}
          onPress={open(Events.LOYALTY_QUIZ_BANNER, 'QuizScreen')}
        />
        <Poster
          title="Spin to win"
          text="Give the wheel a whirl, twice a day."
          ground={['#5B3FD6', '#9727DC']}
          height={250}
          drawing={<WheelPicture size={150} />}
          onPress={open(Events.LOYALTY_SPIN_TO_WIN_BANNER, 'SpinScreen')}
        />
        {banners.length > 0 && (
          <>
            <Text style={styles.vouchers}>Popular Vouchers</Text>
            <VoucherCarousel data={banners} onPress={shop(Events.LOYALTY_POPULAR_VOUCHERS)} />
          </>
        )}
        {dashboard && (
          <RowGuard
            row={own}
            render={(entry) => (
              <RankCard
                entry={entry}
                onPress={open(Events.LOYALTY_LEADER_BOARD_VIEW_RANKING, 'LeaderBoardScreen', {
                  leaderboard: dashboard.leader_board,
                })}
              />
            )}
          />
        )}
        <PointsStatement />
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            if (layout.height) listsTop.current = layout.y;
          }}
        >
          <LoyaltyTabBar
            value={tab}
            onChange={(next) => {
              pager.clear();
              ask({ tab: next });
            }}
          />
          <Paged pager={pager}>{(shown) => <List {...shown} pager={pager} />}</Paged>
        </View>
        <Poster
          title="How it works"
          text="Watch how to earn coins and diamonds, and what to do with them."
          ground={['#282828', '#5B6B8C']}
          height={300}
          drawing={<IconDisc icon="play-arrow" size={120} color="#E02B2B" background={colors.white} />}
          onPress={() => {
            void openURL(appConfig.rewardsVideo);
            reportEvent(Events.LOYALTY_VIDEO);
          }}
        />
        <Poster
          title="Shop Telvo"
          text="Spend your coins on deals and discounts."
          ground={['#F27F21', '#FFB171']}
          height={280}
          drawing={<GiftBox size={170} />}
          onPress={shop(Events.LOYALTY_SHOP_TELVO_FOOTER)}
        />
        <Panel title="Recent History">
          {history.hasFailed && <RetryNote text="The history did not load." onPress={history.reload} />}
          {readRows<LoyaltyHistoryItem>(history.reply).map((row, i) => (
            <RowGuard key={i} row={row} render={drawHistory} />
          ))}
        </Panel>
      </ScrollView>
      {isNear && tab !== TAB_DATA.events && (
        <View style={styles.filter}>
          <Paged pager={pager}>
            {({ query }) => (
              <FilterButton isActive={!!query && isFiltered(query)} onPress={() => setFiltering(true)} />
            )}
          </Paged>
        </View>
      )}
      <FilterSheet
        openFilter={isFiltering}
        closeFilter={() => setFiltering(false)}
        data={tab === TAB_DATA.transaction ? TRANSACTION_STATUS_FILTER : TASK_STATUS_FILTER}
        selection={selection}
        onApply={(applied) => {
          scroll.current?.scrollTo({ y: listsTop.current });
          ask({ tab, selection: applied });
        }}
      />
      <ZVActivityIndicator isLoading={(balances.isLoading && !dashboard) || isOpening} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingVertical: 15 },
  welcome: { marginHorizontal: 18, fontSize: 16, fontFamily: fonts.montserratSemiBold, color: '#282828' },
  text: { margin: 18, marginTop: 6, marginBottom: 4, fontSize: 12, fontFamily: fonts.montserratMedium },
  failed: { marginHorizontal: 18 },
  vouchers: {
    marginTop: 20,
    marginHorizontal: 20,
    fontSize: 16,
    fontFamily: fonts.montserratSemiBold,
    color: '#282828',
  },
  filter: {
    position: 'absolute',
    top: 450,
    right: 15,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
});
