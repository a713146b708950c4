import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { RowGuard } from '../../../components/list/RowGuard';
import { Events } from '../../../config/events';
import { openDocument } from '../../../services/downloads';
import { useAppDispatch } from '../../../store';
import { showModal } from '../../../store/common/plain';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import type { CollateralItem, MarketingLanguage } from '../slices/marketing';
import { ChildItem } from './ChildItem';
import { sharePoster } from './picture';

/** What the partner does with one of his own posters once it has been drawn. */
export type PosterUse = 'download' | 'share';

type Props = {
  data: readonly CollateralItem[];
  /** Until the posters have come, nothing is said about an empty list. */
  isLoading: boolean;
  /** Stands above the posters when they did not load. */
  note: ReactElement | null;
} & (
  | { languageId: MarketingLanguage['languageID']; handeleDownload?: undefined }
  /** The posters carry the partner's name, and are drawn anew for each use. */
  | { languageId?: undefined; handeleDownload: (poster: CollateralItem, use: PosterUse) => void }
);

/** The posters of a tab. */
export function Element({ data, isLoading, note, languageId, handeleDownload }: Props) {
  const dispatch = useAppDispatch();

  const actions = (item: CollateralItem) => {
    const { imagePath } = item;
    if (handeleDownload)
      return {
        onDownload: () => handeleDownload(item, 'download'),
        onShare: () => handeleDownload(item, 'share'),
      };
    // Posters of an earlier visit also stand there when no language could be offered to choose.
    const language = languageId || (item.languageID ?? languageId);
    const onEdit = () => navigate('EditPoster', { queryParams: { item, languageId: language } });
    if (!imagePath) return { onEdit };
    return {
      onDownload: () => {
        ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_IMAGE_URL);
        openDocument(imagePath);
      },
      onShare: () => {
        ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_IMAGE_URL);
        void sharePoster(imagePath, 'Marketing Poster');
      },
      onEdit,
    };
  };
  const zoom = (index: number) => {
    dispatch(showModal('Zoom', { show: true, data, index }));
    ZVFirebase.shootEvent(Events.MARKETING_COLLECTIONS_ZOOM);
  };

  return (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <RowGuard
          row={item}
          render={(poster) => (
            <ChildItem uri={poster.thumbPath} onZoom={() => zoom(index)} {...actions(poster)} />
          )}
        />
      )}
      ListHeaderComponent={note}
      ListEmptyComponent={isLoading || note ? null : <NoDataFound message="No data found" />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 12, padding: 12 } });
