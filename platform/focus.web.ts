import { useEffect, useLayoutEffect, useRef } from 'react';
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
  const left = useRef<Element | null>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isCovered) left.current = element.contains(document.activeElement) ? document.activeElement : null;
    element.toggleAttribute('inert', isCovered);
  }, [isCovered]);
  // After all views have noted where the focus was, and React has put it back to where it was before the change.
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isCovered || element.contains(document.activeElement)) return;
    const next = waiting && element.contains(waiting) ? waiting : left.current;
    if (next instanceof HTMLElement) giveFocus(next);
    else if (takesFocus)
      FIRST.map((kind) => element.querySelector<HTMLElement>(kind))
        .find(Boolean)
        ?.focus({ preventScroll: true });
  }, [isCovered, takesFocus]);
  return view;
}
