import type { ComponentType } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '../../components/kit/Icon';
import { ModalContainer } from '../../components/ModalContainer';
import { colors } from '../../config/colors';
import type { YouTubeProps } from '../../platform/YouTube';

type Props = { Player?: ComponentType<YouTubeProps>; videoId: string; onClose: () => void };

/** The intro video over the whole screen, once its player has been loaded. */
export function IntroVideo({ Player, videoId, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const playerWidth = Math.min(width, (height * 16) / 9);
  return (
    <ModalContainer isVisible={!!Player} onBackButtonPress={onClose}>
      <View style={styles.screen}>
        {Player && <Player videoId={videoId} play width={playerWidth} height={(playerWidth * 9) / 16} />}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          style={[styles.close, { top: top + 8 }]}
          onPress={onClose}
        >
          <Icon name="close" size={28} color={colors.white} />
        </Pressable>
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 12, padding: 10 },
});
