import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CameraControl } from '../../../components/ImageCapture';
import { colors } from '../../../config/colors';
import { useAppWindow } from '../../../utils/scale';
import { late } from '../../../utils/screen';

const VideoPlayer = late(() => import('../../../platform/VideoPlayer').then((m) => m.VideoPlayer));

/** Plays a film. Its control goes out of the way soon after the start, and comes back with a tap. */
export function ClipPreview({ uri }: { uri: string }) {
  const { width } = useAppWindow();
  const [isPlaying, setPlaying] = useState(false);
  const [showControls, setShowControls] = useState(true);
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => setShowControls(false), 2000);
    return () => clearTimeout(timer);
  }, [isPlaying]);
  const turn = (plays: boolean) => {
    setPlaying(plays);
    setShowControls(true);
  };
  return (
    <View style={[styles.box, { height: width * 0.5625 - 30 }]}>
      <VideoPlayer uri={uri} isPlaying={isPlaying} onEnd={() => turn(false)} />
      <Pressable
        accessibilityLabel="The video"
        style={StyleSheet.absoluteFill}
        onPress={() => setShowControls(!showControls)}
      />
      {showControls && (
        <View style={styles.control}>
          <CameraControl
            icon={isPlaying ? 'pause' : 'play-arrow'}
            label={isPlaying ? 'Pause' : 'Play'}
            onPress={() => turn(!isPlaying)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black },
  control: { borderRadius: 32, backgroundColor: '#00000080' },
});
