import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = '[tabindex="0"], button, input, textarea, select, a[href]';
/** In a list of choices the chosen one gets the focus, not the search box: that would bring up a phone's keyboard. */
const FIRST = ['[role="option"][aria-selected="true"]', '[role="option"]', FOCUSABLE];

let waiting: HTMLElement | undefined;

/** Gives the focus, at the latest when nothing covers the element any more. */
export function giveFocus(element: HTMLElement) {
  element.focus({ preventScroll: true });
  waiting = element.closest('[inert]') ? element : undefined;
}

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
        const next = waiting && element.contains(waiting) ? waiting : focused;
        if (next instanceof HTMLElement) giveFocus(next);
      };
    }
    if (takesFocus && !element.contains(document.activeElement))
      FIRST.map((kind) => element.querySelector<HTMLElement>(kind))
        .find(Boolean)
        ?.focus({ preventScroll: true });
  }, [isCovered, takesFocus]);
  return view;
}
