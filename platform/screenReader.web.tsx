import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { giveFocus } from './focus.web';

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
    if (isFocused) takeFocus();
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
