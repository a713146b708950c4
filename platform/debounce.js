// All that two libraries use of lodash; metro.config.js gives them this in its place.
export { default as debounce } from 'lodash/debounce';
