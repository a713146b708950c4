import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { giveFocus } from './focus.web';

type ScreenProps = { title?: string; children: ReactNode };

/** Gives a screen with a title the focus when it opens, so that the title is heard; on return to where it was. */
export function ScreenFocus({ title, children }: ScreenProps) {
  const isFocused = useIsFocused();
  const view = useRef<View>(null);
  const last = useRef<HTMLElement>(undefined);
  useEffect(() => {
    const screen = view.current as unknown as HTMLElement;
    // A field may have taken the focus itself; what had it last may be gone.
    if (isFocused && !screen.contains(document.activeElement))
      giveFocus(last.current?.isConnected ? last.current : screen);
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
