/** Takes rows out of a list that the backend remembers. */
export function remove<Row>(rows: Row[], isGone: (row: Row) => boolean) {
  rows.splice(0, rows.length, ...rows.filter((row) => !isGone(row)));
}
