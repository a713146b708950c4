import { Dimensions } from 'react-native';

/** The size of the screens that the app was drawn on. */
export const standardWidth = 375;
export const standardHeight = 667;

/** The window as it was at the start. */
export const { width: windowWidth, height: windowHight } = Dimensions.get('window');

export const widthScale = (size: number) => (size / standardWidth) * windowWidth;
export const heightScale = (size: number) => (size / standardHeight) * windowHight;
