import { getBusinessFigures } from '../../features/home/actions/period';
import { useAppDispatch, useAppSelector } from '../../store';
import { RetryNote } from '../kit/RetryNote';

/** Stands under the period where figures that belong to it did not come. */
export function FiguresNote() {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => state.app.sales.figures === 'failed');
  if (!hasFailed) return null;
  return (
    <RetryNote
      text="These figures may be old: the new ones did not load."
      onPress={() => dispatch(getBusinessFigures())}
    />
  );
}
