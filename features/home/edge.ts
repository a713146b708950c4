/** Between the sides of the screen and what stands on the home tab, so that cards and banners are equally wide. */
export const EDGE = 11;
