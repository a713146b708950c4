import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PillButton } from '../../../components/kit/PillButton';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { readRows } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch, useAppSelector } from '../../../store';
import { useAction } from '../../../store/listen';
import { useOwnScreen } from '../../../utils/navigation';
import { widthScale } from '../../../utils/scale';
import { getScratchApi } from '../actions/scratchCards';
import type { ScratchCardItem } from '../slices/loyalty';
import { ScratchCardBox } from './ScratchCardBox';

/** A report is followed by the new list, or by nothing more than the failure. */
const ENDS = ['GET_SCRATCH_CARD', 'LOYALTY_FAILED'];

/** The partner's scratch cards, or a way to ask for some. */
export function ScratchCardScreen() {
  const dispatch = useAppDispatch();
  const { close } = useOwnScreen();
  const cards = readRows<ScratchCardItem>(useAppSelector(({ app }) => app.loyalty.scratchCards?.data));
  const [isLoading, setLoading] = useState(true);
  useAction(ENDS, () => setLoading(false));
  useEffect(() => void dispatch(getScratchApi()), [dispatch]);

  const requestCards = () => {
    reportEvent(Events.REQUEST_SCRATCH_CARD);
    alert(
      '',
      'Your request has been submitted successfully !!',
      [{ text: 'Go Home', onPress: () => close() }],
      {
        cancelable: false,
      },
    );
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
              <ScratchCardBox {...card} isLoading={isLoading} openLoading={() => setLoading(true)} />
            )}
          />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={cards.length ? styles.content : styles.empty}
        ListHeaderComponent={
          cards.length ? <Text style={styles.title}>Enjoy your rewards 👋</Text> : undefined
        }
        ListEmptyComponent={
          isLoading ? undefined : (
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
