import type { ReactNode } from 'react';

import { log } from '../../platform/log';
import { Guard } from '../Guard';

type Props<Row> = { row: Row; render: (row: Row) => ReactNode };

const warn = (error: Error) => log.warn('A row could not be drawn', error);

const Drawn = <Row,>({ row, render }: Props<Row>) => render(row);

/** Draws a row of an answer. One that can't be drawn costs only itself; a list reuses its place for another row. */
export const RowGuard = <Row,>(props: Props<Row>) => (
  <Guard subject={props.row} onFailure={warn}>
    <Drawn {...props} />
  </Guard>
);
