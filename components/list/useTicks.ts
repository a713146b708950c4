import { useMemo, useState } from 'react';

/**
 * Ticked rows of a list. A tick belongs to the very row that was shown: a new first page comes without ticks, and
 * further pages leave the earlier ones alone.
 */
export function useTicks<Row>(rows: readonly Row[]) {
  const [marked, setMarked] = useState<ReadonlySet<Row>>(new Set());
  const ticked = useMemo(() => rows.filter((row) => marked.has(row)), [rows, marked]);
  return {
    ticked,
    isTicked: (row: Row) => marked.has(row),
    tick: (row: Row, isOn: boolean) =>
      setMarked(new Set(isOn ? [...ticked, row] : ticked.filter((other) => other !== row))),
    tickAll: (isOn: boolean) => setMarked(new Set(isOn ? rows : [])),
  };
}
