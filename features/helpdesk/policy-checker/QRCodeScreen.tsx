import { useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CameraRefused, StillCamera } from '../../../components/ImageCapture';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { navigate, useOwnScreen } from '../../../utils/navigation';

/** So long a code that was shown before isn't read again: the partner turns to the next one, or leaves. */
const PAUSE = 3000;

type Props = { shown?: string; show: (code: string) => void };

/** Reads one code. */
function Scanner({ shown, show }: Props) {
  const ownScreen = useOwnScreen();
  const [start] = useState(Date.now);
  const [isReady, setReady] = useState(false);
  const [ask, setAsk] = useState<() => void>();
  const onReady = useCallback(() => setReady(true), []);
  const onRefused = useCallback((askAgain: () => void) => setAsk(() => askAgain), []);
  const isRead = useRef(false);
  const read = (code: string) => {
    // The camera tells codes until the details have taken its place.
    if (isRead.current || (code === shown && Date.now() - start < PAUSE)) return;
    isRead.current = true;
    show(code);
  };
  return (
    <>
      <StillCamera onReady={onReady} onRefused={onRefused} onCode={read} />
      {isReady ? (
        <View pointerEvents="none" style={styles.middle}>
          <View style={styles.frame} />
        </View>
      ) : ask ? (
        <CameraRefused ask={ask} close={() => ownScreen.close()} />
      ) : (
        <Spinner size="large" color={colors.white} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

/** Reads the code on a printed policy, and the next one when the partner comes back from its details. */
export function QRCodeScreen() {
  const isInFront = useIsFocused();
  const [shown, setShown] = useState<string>();
  const show = (newData: string) => {
    setShown(newData);
    navigate('QRCodeDetailedScreen', { newData });
  };
  return <View style={styles.screen}>{isInFront && <Scanner shown={shown} show={show} />}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  frame: { width: 240, height: 240, borderWidth: 3, borderRadius: 20, borderColor: colors.primary },
});
