/** One level of a track of points. A track begins with its starting point and rises. */
export type ClubMilestone = { title: number | string; subtitle?: string; value: number };

/** The levels of the partners' club. */
export const clubMilestones: readonly ClubMilestone[] = [
  { title: 'Start', subtitle: '', value: 0 },
  { title: 'Diamond', subtitle: '1500 pts', value: 1500 },
  { title: 'CBO', subtitle: '3500 pts', value: 3500 },
  { title: 'CEO', subtitle: '5000 pts', value: 5000 },
  { title: 'ZE Dazu', subtitle: '10000 pts', value: 10000 },
];
