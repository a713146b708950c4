import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const FAR_ENOUGH = 70;

const heightOf = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? event.touches[0]?.clientY : event.clientY;

// react-native-web draws a plain view. Here a list is pulled down by finger or mouse, as on a phone.
export function RefreshControl({ refreshing, onRefresh, tintColor, children, ...rest }: RefreshControlProps) {
  const box = useRef<View>(null);
  const [pull, setPull] = useState(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const frame = box.current as unknown as HTMLElement;
    const scroller = frame.firstElementChild as HTMLElement;
    // Else the browser takes the gesture for a reload of the page.
    scroller.style.overscrollBehaviorY = 'contain';
    let from: number | undefined;
    let pulled = 0;
    const begin = (event: MouseEvent | TouchEvent) => {
      from = scroller.scrollTop <= 0 ? heightOf(event) : undefined;
    };
    const move = (event: MouseEvent | TouchEvent) => {
      if (from === undefined) return;
      pulled = scroller.scrollTop > 0 ? 0 : Math.max(0, (heightOf(event) ?? from) - from);
      // A mouse that pulls would mark the text that it passes.
      if (pulled > 10) window.getSelection()?.removeAllRanges();
      setPull(pulled);
    };
    const end = () => {
      if (pulled >= FAR_ENOUGH) refresh();
      from = undefined;
      pulled = 0;
      setPull(0);
    };
    const stop = new AbortController();
    const options = { signal: stop.signal, passive: true };
    frame.addEventListener('touchstart', begin, options);
    window.addEventListener('touchmove', move, options);
    for (const type of ['touchend', 'touchcancel'] as const) window.addEventListener(type, end, options);
    // A disabled button swallows a mouse's own events, but not its pointer events.
    const ofMouse = (listener: (event: PointerEvent) => void) => (event: PointerEvent) => {
      if (event.pointerType === 'mouse') listener(event);
    };
    frame.addEventListener('pointerdown', ofMouse(begin), options);
    window.addEventListener('pointermove', ofMouse(move), options);
    for (const type of ['pointerup', 'pointercancel'] as const)
      window.addEventListener(type, ofMouse(end), options);
    return () => stop.abort();
  }, []);

  return (
    <View {...rest} ref={box}>
      {children}
      {(refreshing || pull > 10) && (
        <View
          pointerEvents="none"
          accessibilityRole="progressbar"
          accessibilityLabel="Refreshing"
          style={[styles.spinner, { top: refreshing ? 16 : Math.min(pull, FAR_ENOUGH) / 2 - 16 }]}
        >
          <ActivityIndicator color={tintColor as string} animating={refreshing || pull >= FAR_ENOUGH} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
