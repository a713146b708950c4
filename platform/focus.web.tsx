import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

const FOCUSABLE = '[tabindex="0"], button, input, textarea, select, a[href]';
/** In a list of choices the chosen one gets the focus, not the search box: that would bring up a phone's keyboard. */
const FIRST = ['[role="option"][aria-selected="true"]', '[role="option"]', FOCUSABLE];

let waiting: HTMLElement | undefined;

/** A button that its own press has disabled, and that has lost the focus by that. */
let disabled: Element | null = null;
const noteDisabled = ({ target }: FocusEvent) => {
  disabled = (target as Element).matches(':disabled') ? (target as Element) : null;
};
document.addEventListener('focusout', noteDisabled, true);

/** Gives the focus, at the latest when nothing covers the element any more. */
function giveFocus(element: HTMLElement) {
  element.focus({ preventScroll: true });
  waiting = element.closest('[inert]') ? element : undefined;
}

/**
 * For a view that something else can cover: then it gets neither keys nor focus, and the focus returns to it afterwards.
 * What `takesFocus` gets it as soon as it lies on top.
 */
export function useFocusGuard(isCovered: boolean, takesFocus: boolean) {
  const view = useRef<View>(null);
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (isCovered) {
      const last = element.contains(document.activeElement) ? document.activeElement : disabled;
      left.current = element.contains(last) ? last : null;
    }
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

/** What the library presses at Enter, but not at the space bar. */
const CHOICES = ['checkbox', 'radio', 'combobox', 'option', 'tab']
  .map((role) => `div[role="${role}"]`)
  .join();

// Enter on a link is left to the browser, which does nothing for one without an address.
const follow = (event: KeyboardEvent) => {
  const element = event.target as HTMLElement;
  if (event.key === 'Enter' && element.matches('[role="link"]:not([href])')) element.click();
  if (event.key === ' ' && element.matches(CHOICES)) {
    event.preventDefault(); // else the page scrolls too
    if (!event.repeat) element.click();
  }
};
document.addEventListener('keydown', follow, true); // the library lets no key through to the document

type ScreenProps = { title?: string; children: ReactNode };

/**
 * Gives a screen with a title the focus when it opens, so that the title is heard; on return to where it was. One
 * without a title is a part of another: it lies under a tab, which keeps the focus, or holds screens of its own.
 */
export function ScreenFocus({ title, children }: ScreenProps) {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);
  const last = useRef<HTMLElement>(null);
  const takeFocus = useEffectEvent(() => {
    const screen = view.current as unknown as HTMLElement;
    if (!title || screen.contains(document.activeElement)) return; // a field may have taken it itself
    // What had it last may be gone, or lie in a drawer that has closed.
    const before = last.current;
    const isThere = before && screen.contains(before) && !screen.contains(before.closest('[inert]'));
    giveFocus(isThere ? before : screen);
  });
  useEffect(() => {
    if (!isFocused) return;
    // At once, the browser would have to lay out a screen that is still being drawn.
    const frame = requestAnimationFrame(() => takeFocus());
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
  return (
    <View
      ref={view}
      {...(title && { role: 'group', 'aria-label': title, tabIndex: -1 })}
      onFocus={(event) => {
        const target = event.target as unknown as HTMLElement;
        // A text field would bring up a phone's keyboard.
        if (!target.matches('input, textarea')) last.current = target;
      }}
      style={styles.screen}
    >
      {children}
    </View>
  );
}

/** For the view around choices: tells that they are a list, and lets the arrow keys lead from one to the next. */
export const listbox = {
  role: 'listbox',
  onKeyDown(event: KeyboardEvent) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (!step) return;
    event.preventDefault(); // else the list scrolls too
    const list = event.currentTarget as HTMLElement;
    const choices = [...list.querySelectorAll<HTMLElement>('[role="option"]')];
    choices[choices.indexOf(document.activeElement as HTMLElement) + step]?.focus();
  },
};

const styles = StyleSheet.create({ screen: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
