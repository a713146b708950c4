import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

type Props = { uri: string; isPlaying: boolean; onEnd: () => void };

/** Plays a film of the phone, without controls of its own. At its end it stands at the start again. */
export function VideoPlayer({ uri, isPlaying, onEnd }: Props) {
  const player = useVideoPlayer(uri);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    player.seekBy(-player.currentTime);
    onEnd();
  });
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      style={[StyleSheet.absoluteFill, { width: '100%', height: '100%' }]}
    />
  );
}
