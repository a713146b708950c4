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

type PartProps = {
  role: string;
  'aria-expanded'?: boolean;
  'aria-selected'?: boolean;
  'aria-controls'?: string;
};

export const Part = (attributes: PartProps) => (
  <span
    hidden
    ref={(element) => {
      const pressable = element?.closest('[tabindex]');
      for (const [name, value] of Object.entries(attributes)) pressable?.setAttribute(name, String(value));
    }}
  />
);

const styles = StyleSheet.create({ screen: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
