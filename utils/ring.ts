/** A point of a ring around the middle of a square drawing; turns go clockwise from the top. */
export const ringPoint = (middle: number, radius: number, turn: number) => [
  middle + radius * Math.sin(2 * Math.PI * turn),
  middle - radius * Math.cos(2 * Math.PI * turn),
];

type Radii = { outer: number; inner: number };

/** The outline of a part of a ring, from a turn on. */
export function sector(middle: number, { outer, inner }: Radii, start: number, part: number) {
  // An arc that ends where it begins would be no arc.
  const end = start + Math.min(part, 0.99999);
  const isLarge = part > 0.5 ? 1 : 0;
  const at = (radius: number, turn: number) => ringPoint(middle, radius, turn);
  return (
    `M${at(outer, start)}A${outer} ${outer} 0 ${isLarge} 1 ${at(outer, end)}` +
    `L${at(inner, end)}A${inner} ${inner} 0 ${isLarge} 0 ${at(inner, start)}Z`
  );
}
