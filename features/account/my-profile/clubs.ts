type Club = { label: string; color?: string };

/** From the first to the highest. */
export const CLUBS: Club[] = [
  { label: 'Base' },
  { label: 'Silver', color: '#8E9AA8' },
  { label: 'Gold', color: '#D68E1F' },
  { label: 'Platinum', color: '#5C7C99' },
  { label: 'CDO', color: '#8A63D2' },
  { label: 'CEO', color: '#003563' },
];

/** The place of a partner's club among them. Without one, or with one that we don't know, he is at the base. */
export const clubRank = (club: string) =>
  Math.max(
    CLUBS.findIndex(({ label }) => label === club),
    0,
  );
