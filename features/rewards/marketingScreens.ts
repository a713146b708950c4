// One piece of code: what the poster screens share would else join the first download.
export { EditPoster } from './marketing/EditPoster';
export { Marketing } from './marketing/Marketing';
export { ViewPoster } from './marketing/ViewPoster';
