/** Counts how much of a cover has been scratched off, in square cells as wide as the brush. */
export function createCoverage(width: number, height: number, brush: number) {
  const columns = Math.ceil(width / brush);
  const cells = columns * Math.ceil(height / brush);
  const scratched = new Set<number>();
  const cellAt = (place: number, size: number) => Math.floor(Math.min(Math.max(place, 0), size - 1) / brush);
  /** Takes a point of the finger's path, and tells the percentage reached. */
  return (x: number, y: number) => {
    scratched.add(cellAt(y, height) * columns + cellAt(x, width));
    return (100 * scratched.size) / cells;
  };
}
