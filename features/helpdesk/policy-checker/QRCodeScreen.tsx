import { useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CameraRefused } from '../../../components/ImageCapture';
import { colors } from '../../../config/colors';
import { StillCamera } from '../../../platform/StillCamera';
import { navigate, useOwnScreen } from '../../../utils/navigation';

/** Reads one code. */
function Scanner() {
  const ownScreen = useOwnScreen();
  const [isReady, setReady] = useState(false);
  const [ask, setAsk] = useState<() => void>();
  const onReady = useCallback(() => setReady(true), []);
  const onRefused = useCallback((askAgain: () => void) => setAsk(() => askAgain), []);
  const isRead = useRef(false);
  const open = (newData: string) => {
    // The camera tells codes until the details have taken its place.
    if (isRead.current) return;
    isRead.current = true;
    navigate('QRCodeDetailedScreen', { newData });
  };
  return (
    <>
      <StillCamera onReady={onReady} onRefused={onRefused} onCode={open} />
      {isReady ? (
        <View pointerEvents="none" style={styles.middle}>
          <View style={styles.frame} />
        </View>
      ) : ask ? (
        <CameraRefused ask={ask} close={() => ownScreen.close()} />
      ) : (
        <ActivityIndicator size="large" color={colors.white} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

/** Reads the code on a printed policy, and the next one when the partner comes back from its details. */
export const QRCodeScreen = () => <View style={styles.screen}>{useIsFocused() && <Scanner />}</View>;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  frame: { width: 240, height: 240, borderWidth: 3, borderRadius: 20, borderColor: colors.white },
});
