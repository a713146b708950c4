import { Dimensions, Platform, useWindowDimensions, type ViewStyle } from 'react-native';

/** The size of the screens that the app was drawn on. */
export const standardWidth = 375;
export const standardHeight = 667;

/** In a wide browser window the app keeps the width of a large phone. */
const FRAME_WIDTH = 480;
export const browserFrame: ViewStyle | false = Platform.OS === 'web' && {
  width: '100%',
  maxWidth: FRAME_WIDTH,
  alignSelf: 'center',
};

const inFrame = (width: number) => Math.min(width, Platform.OS === 'web' ? FRAME_WIDTH : Infinity);

const { width, height } = Dimensions.get('window');
/** The app's window as it was at the start. */
export const windowWidth = inFrame(width);
export const windowHight = height;
/** The app's window as it is now. */
export function useAppWindow() {
  const window = useWindowDimensions();
  return { width: inFrame(window.width), height: window.height };
}

export const widthScale = (size: number) => (size / standardWidth) * windowWidth;
export const heightScale = (size: number) => (size / standardHeight) * windowHight;
