// Always loaded late, and from here: each fetches the whole of the browser's React Native, and what two pieces of code
// take for themselves would join the first download.
export { default as Slider } from '@react-native-community/slider';
export { FlashList } from '@shopify/flash-list';
