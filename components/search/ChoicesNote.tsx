import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { RetryNote } from '../kit/RetryNote';
import type { useLoad } from '../kit/useLoad';

type Props = Pick<ReturnType<typeof useLoad>, 'isLoading' | 'hasFailed' | 'reload'>;

/** Stands where choices of the service are missing: they are on their way, or can be asked for again. */
export const ChoicesNote = ({ isLoading, hasFailed, reload }: Props) =>
  isLoading ? (
    <Spinner color={colors.primary} />
  ) : (
    hasFailed && <RetryNote text="The choices did not load." onPress={reload} />
  );
