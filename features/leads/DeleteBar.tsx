import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Grid } from '../../components/cards/Grid';
import { DialogCard } from '../../components/dialogs/DialogCard';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVImage } from '../../components/kit/ZVImage';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import type { ListHandle } from '../../components/list/TransactionListScreen';
import { colors } from '../../config/colors';
import { type Thunk, useAppDispatch } from '../../store';
import type { Deleted } from './actions/deletion';

type Props<Page, Row> = {
  list: Pick<ListHandle<Page, Row, unknown>, 'ticked' | 'take' | 'drop' | 'untickAll'>;
  remove: (rows: readonly Row[]) => Thunk<Promise<Deleted<Page> | undefined>>;
  onDeleted?: () => void;
};

/** Counts the ticked rows of a list and deletes them once the partner has said so. */
export function DeleteBar<Page, Row>({ list, remove, onDeleted }: Props<Page, Row>) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const { ticked } = list;
  const isOne = ticked.length === 1;
  // New rows, for instance those of a refresh that has ended, come without ticks.
  if (isAsking && ticked.length === 0) setAsking(false);

  const { submit, isSubmitting } = useSubmit(async () => {
    setAsking(false);
    const deleted = await dispatch(remove(ticked));
    if (!deleted) return;
    list.untickAll();
    if (deleted.page) list.take(deleted.page);
    else list.drop(ticked);
    onDeleted?.();
  });

  return (
    <>
      <ZVActivityIndicator isLoading={isSubmitting} />
      {ticked.length > 0 && (
        <View style={styles.bar}>
          <ZVText fontType="medium" color={colors.white} style={styles.count}>
            {`${ticked.length} ${isOne ? 'Lead' : 'Leads'} Selected`}
          </ZVText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Delete selected"
            onPress={() => setAsking(true)}
            style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
          >
            <ZVImage name="delete-outline" size={26} color={colors.white} />
          </Pressable>
        </View>
      )}
      <DialogCard show={isAsking}>
        <ZVText size="large" fontType="medium" style={styles.question}>
          {`Are you sure you want to delete ${ticked.length} ${isOne ? 'lead?' : 'leads?'}`}
        </ZVText>
        <View style={styles.buttons}>
          <Grid columns={2} gap={12}>
            <ZVTouchButton
              value="Cancel"
              buttonType="wired"
              marginHorizontal={0}
              onPress={() => setAsking(false)}
            />
            <ZVTouchButton value="Delete" marginHorizontal={0} onPress={submit} />
          </Grid>
        </View>
      </DialogCard>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { height: 52, flexDirection: 'row', alignItems: 'center', backgroundColor: '#535353' },
  count: { flex: 1, textAlign: 'center' },
  icon: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  question: { textAlign: 'center', lineHeight: 24 },
  buttons: { alignSelf: 'stretch', marginTop: 20 },
});
