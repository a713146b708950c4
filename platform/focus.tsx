import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';

/** For a view that something else can cover: then no keyboard goes on typing into it. */
export function useFocusGuard(isCovered: boolean, _takesFocus: boolean) {
  useLayoutEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);
  return useRef<View>(null);
}

type ScreenProps = { title?: string; children: ReactNode };

/** Around a screen. A phone tells by itself which screen has opened. */
export const ScreenFocus = ({ children }: ScreenProps): ReactNode => children;

/** For the view around choices. A phone needs no more than the choices themselves. */
export const listbox = {};
