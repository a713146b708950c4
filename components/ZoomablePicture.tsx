import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '../platform/Image';
import { Spinner } from '../platform/Spinner';
import { late } from '../utils/screen';

// Several screens show such pictures: in a file of its own the library stays out of the first download.
const Zoomable = late(
  () => import('@openspacelabs/react-native-zoomable-view').then((m) => m.ReactNativeZoomableView),
  ({ children }) => children,
);

type Props = {
  uri?: string | null;
  spinnerColor: string;
  /** Gives the way of a swipe over the picture in its own size. */
  onSwipe?: (dx: number) => void;
};

/** A picture that two fingers or a double tap enlarge. */
export const ZoomablePicture = ({ uri, spinnerColor, onSwipe }: Props) => (
  <Zoomable
    maxZoom={4}
    minZoom={1}
    disablePanOnInitialZoom
    visualTouchFeedbackEnabled={false}
    onPanResponderEnd={(_, { dx }, { zoomLevel }) => {
      if (zoomLevel === 1) onSwipe?.(dx);
    }}
  >
    {uri && <Picture uri={uri} spinnerColor={spinnerColor} />}
  </Zoomable>
);

function Picture({ uri, spinnerColor }: { uri: string; spinnerColor: string }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.picture}>
      <Image
        source={{ uri }}
        accessibilityLabel="Picture"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && <Spinner size="large" color={spinnerColor} />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%', justifyContent: 'center' } });
