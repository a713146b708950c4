import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = '[tabindex="0"], button, input, textarea, select, a[href]';

/**
 * For a view that something else can cover: then it gets neither keys nor focus, and the focus returns to it afterwards.
 * What `takesFocus` gets it as soon as it lies on top.
 */
export function useFocusGuard(isCovered: boolean, takesFocus: boolean) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isCovered) {
      const focused = element.contains(document.activeElement) ? document.activeElement : null;
      element.toggleAttribute('inert', true);
      return () => {
        element.toggleAttribute('inert', false);
        if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
      };
    }
    if (takesFocus && !element.contains(document.activeElement))
      element.querySelector<HTMLElement>(FOCUSABLE)?.focus({ preventScroll: true });
  }, [isCovered, takesFocus]);
  return view;
}
