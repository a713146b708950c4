import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListCard, Rule } from '../../../components/cards/ListCard';
import { NoDataFound } from '../../../components/cards/NoDataFound';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { ZVText } from '../../../components/kit/ZVText';
import { PagedList } from '../../../components/list/PagedList';
import { usePager } from '../../../components/list/pager';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { useAppDispatch } from '../../../store';
import { dateformat } from '../../../utils/dates';
import { lifeVideoList } from '../actions/video';
import type { LifeVideoRequestItem } from '../slices/life';
import { DocumentName } from './documents';

const rejected = { text: 'Rejected', color: 'red' };
const states: Record<string, { text: string; color: string }> = {
  1: { text: 'Approved', color: 'green' },
  2: rejected,
  3: { text: 'Pending', color: 'grey' },
};

type Search = (type: number, number: string, uuid: string) => Promise<unknown>;

function RequestCard({ qc_id, document_detail, search }: LifeVideoRequestItem & { search: Search }) {
  const { document_name, document_number, created_at, remarks, status, uuid } = document_detail ?? {};
  const state = states[String(status)];
  return (
    <ListCard>
      <View style={styles.band}>
        <View style={styles.wide}>
          <ZVText fontType="bold">QC request for:</ZVText>
          <DocumentName type={document_name} number={document_number} />
        </View>
        <View style={styles.narrow}>
          <ZVText>Status:</ZVText>
          <ZVText fontType="bold" color={state?.color}>
            {state?.text}
          </ZVText>
        </View>
      </View>
      <Rule />
      <View style={styles.band}>
        <View style={styles.wide}>
          <ZVText>QC Request Id:</ZVText>
          <ZVText>{qc_id}</ZVText>
        </View>
        <View style={styles.narrow}>
          <ZVText>Request receive on:</ZVText>
          <ZVText>{dateformat(new Date(created_at ?? ''), 'dd-MMM-yyyy')}</ZVText>
        </View>
      </View>
      <Rule />
      <View style={styles.band}>
        <ZVText style={styles.remarks}>{remarks}</ZVText>
        {state === rejected && (
          <ZVTouchButton
            value="Record Again"
            buttonType="wired"
            buttonSize="inline"
            marginHorizontal={0}
            onPress={() => void search(document_name ?? 0, document_number ?? '', uuid ?? '')}
          />
        )}
      </View>
    </ListCard>
  );
}

/** The partner's requests with the state of their check. A rejected one can be recorded again. */
export function LifeVideoRequest({ search: find }: { search: Search }) {
  const dispatch = useAppDispatch();
  const { submit: search, isSubmitting: isSearching } = useSubmit(find);
  const { params } = useRoute();
  const shown = usePager<LifeVideoRequestItem, null>(async () => {
    const reply = await dispatch(lifeVideoList());
    return reply && { rows: reply.results, hasMore: false };
  });
  const { pager, running } = shown;
  // The screen is opened anew after an upload, with the same parameters in a new record.
  useEffect(() => void pager.load(null), [pager, params]);
  const renderRow = useCallback(
    (row: LifeVideoRequestItem) => <RequestCard {...row} search={search} />,
    [search],
  );

  if (running === 'first') return <Spinner size="large" color={colors.white} style={styles.spinner} />;
  return (
    <>
      <PagedList
        {...shown}
        renderRow={renderRow}
        onRefresh={() => void pager.load(null, 'refresh')}
        empty={
          <ListCard>
            <NoDataFound message="No data found" />
          </ListCard>
        }
      />
      <ZVActivityIndicator isLoading={isSearching} />
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  narrow: { alignItems: 'flex-end' },
  remarks: { flex: 1 },
});
