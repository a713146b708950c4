import { useCallback, useState } from 'react';

/**
 * Ticked rows of a list. A tick belongs to the very row that was shown: a new first page comes without ticks, and
 * further pages leave the earlier ones alone.
 */
export function useTicks<Row>() {
  const [marked, setMarked] = useState<ReadonlySet<Row>>(new Set());
  const tick = useCallback((row: Row, isOn: boolean) => {
    setMarked((old) => new Set(isOn ? [...old, row] : [...old].filter((other) => other !== row)));
  }, []);
  const untickAll = useCallback(() => setMarked((old) => (old.size ? new Set() : old)), []);
  const ticksOf = (rows: readonly Row[]) => {
    const ticked = rows.filter((row) => marked.has(row));
    return {
      ticked,
      areAllTicked: rows.length > 0 && ticked.length === rows.length,
      tickAll: () => setMarked(new Set(rows)),
    };
  };
  return { marked, tick, untickAll, ticksOf };
}
