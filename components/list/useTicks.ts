import { useCallback, useMemo, useState } from 'react';

/**
 * Ticked rows of a list. A tick belongs to the very row that was shown: a new first page comes without ticks, and
 * further pages leave the earlier ones alone.
 */
export function useTicks<Row>(rows: readonly Row[]) {
  const [marked, setMarked] = useState<ReadonlySet<Row>>(new Set());
  const ticked = useMemo(() => rows.filter((row) => marked.has(row)), [rows, marked]);
  const tick = useCallback((row: Row, isOn: boolean) => {
    setMarked((old) => new Set(isOn ? [...old, row] : [...old].filter((other) => other !== row)));
  }, []);
  const untickAll = useCallback(() => setMarked((old) => (old.size ? new Set() : old)), []);
  const tickAll = () => setMarked(new Set(rows));
  return { marked, ticked, tick, tickAll, untickAll };
}
