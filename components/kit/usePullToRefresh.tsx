import { colors } from '../../config/colors';
import { RefreshControl } from '../../platform/RefreshControl';
import { useSubmit } from './useSubmit';

/** What a scroll view needs as its `refreshControl`, so that a pull loads the screen anew. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const { submit: refresh, isSubmitting: isRefreshing } = useSubmit(load);
  const refreshControl = (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
      colors={[colors.primary]}
      tintColor={colors.primary}
    />
  );
  return { refreshControl, refresh };
}
