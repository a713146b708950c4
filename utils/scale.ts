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
const sides = [width, height];
// An iPhone that lies on its side starts the app sideways, and turns it up then.
if (Platform.OS !== 'web') sides.sort((one, other) => one - other);
/** The app's window as it was at the start. */
export const windowWidth = inFrame(sides[0]);
export const windowHight = sides[1];
/** The app's window as it is now. */
export function useAppWindow() {
  const window = useWindowDimensions();
  return { width: inFrame(window.width), height: window.height };
}

export const widthScale = (size: number) => (size / standardWidth) * windowWidth;
export const heightScale = (size: number) => (size / standardHeight) * windowHight;
