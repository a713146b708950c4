import { useLayoutEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';

/** For a view that something else can cover: then no keyboard goes on typing into it. */
export function useFocusGuard(isCovered: boolean, _takesFocus: boolean) {
  useLayoutEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);
  return useRef<View>(null);
}
