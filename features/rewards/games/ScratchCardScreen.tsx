import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PillButton } from '../../../components/kit/PillButton';
import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { widthScale } from '../../../utils/scale';
import { getScratchApi, updateScratchContestApi } from '../actions/scratchCards';
import type { ScratchCardItem } from '../slices/loyalty';
import { ScratchCardFace } from './ScratchCardFace';
import { ScratchPopUp } from './ScratchPopUp';

/** The partner's scratch cards, or a way to ask for some. */
export function ScratchCardScreen() {
  const dispatch = useAppDispatch();
  const { close } = useOwnScreen();
  const cards = readRows<ScratchCardItem>(useAppSelector(({ app }) => app.loyalty.scratchCards?.data));
  const { isLoading, hasFailed, reload } = useLoad(() => dispatch(getScratchApi()));
  const { submit: report, isSubmitting } = useSubmit((card: ScratchCardItem) => {
    reportEvent(Events.CONTEST_SCRATCH_CARD_WIN);
    return dispatch(updateScratchContestApi(card));
  });

  const [opened, setOpened] = useState<ScratchCardItem>();
  const [isOpen, setOpen] = useState(false);
  const open = (card: ScratchCardItem) => {
    setOpened(card);
    setOpen(true);
  };

  const requestCards = () => {
    reportEvent(Events.REQUEST_SCRATCH_CARD);
    const goHome = { text: 'Go Home', onPress: () => close() };
    alert('', 'Your request has been submitted successfully !!', [goHome], { cancelable: false });
  };
  return (
    <View style={styles.screen}>
      <FlatList
        data={cards}
        numColumns={2}
        keyExtractor={(card, index) => String(card.scratch_card_unique_code ?? index)}
        renderItem={({ item }) => (
          <RowGuard
            row={item}
            render={(card) => (
              <ScratchCardFace
                offer_name={card.offer_name}
                is_scratched={card.is_scratched}
                onAction={() => open(card)}
              />
            )}
          />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={cards.length ? styles.content : styles.empty}
        ListHeaderComponent={
          <>
            {hasFailed && <RetryNote text="Your cards did not load." onPress={reload} />}
            {cards.length > 0 && <Text style={styles.title}>Enjoy your rewards 👋</Text>}
          </>
        }
        ListEmptyComponent={
          isLoading || hasFailed ? undefined : (
            <PillButton
              value="Request For Scratch card"
              onPress={requestCards}
              buttonSize="inline"
              labelColor="#FF943D"
              fontType="bold"
              feedback
              style={styles.request}
            />
          )
        }
      />
      <ScratchPopUp
        card={opened}
        isVisible={isOpen}
        close={() => setOpen(false)}
        onScratched={() => opened && void report(opened)}
        isLoading={isSubmitting}
      />
      <ZVActivityIndicator isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 20 },
  empty: { flexGrow: 1, justifyContent: 'center' },
  title: { margin: 20, fontSize: 16, fontFamily: fonts.montserratSemiBold, color: '#333333' },
  row: { marginBottom: 20, marginLeft: widthScale(20), gap: widthScale(15) },
  request: { borderWidth: 2, borderRadius: 10, borderColor: '#FF943D' },
});
