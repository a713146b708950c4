/** How far the wheel turns until the winner stands at the pointer: a full turn for each second, and the rest. */
export const targetAngle = (winner: number, count: number, duration: number) =>
  365 - (winner * 360) / count + (360 * duration) / 1000;

/** The prize at the pointer when the wheel has turned so far. */
export function winnerAt(angle: number, count: number) {
  const segment = Math.floor(Math.abs(Math.round(angle % 360)) / (360 / count));
  return angle < 0 ? segment : (count - segment) % count;
}

/** How long the lines of a label can be, from the rim to the middle. */
const LIMITS = [20, 19, 16, 12];

/** Sets a prize's name in lines. A line that is full gets its whole length; a word that fits nowhere is left out. */
export function labelLines(name: string) {
  const lines = [''];
  for (const word of name.split(' '))
    while (lines.length <= LIMITS.length) {
      const line = lines[lines.length - 1];
      const longer = line ? `${line} ${word}` : word;
      const limit = LIMITS[lines.length - 1];
      if (longer.length < limit) {
        lines[lines.length - 1] = longer;
        break;
      }
      lines[lines.length - 1] = line.padEnd(limit);
      lines.push('');
    }
  return lines.slice(0, LIMITS.length);
}
