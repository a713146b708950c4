import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

type ScreenProps = { title?: string; children: ReactNode };

/** Gives a screen with a title the focus when it opens, so that the title is heard; on return to where it was. */
export function ScreenFocus({ title, children }: ScreenProps) {
  const isFocused = useIsFocused();
  const last = useRef<View>(null); // at first the screen itself
  useEffect(() => {
    if (isFocused) (last.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, [isFocused]);
  return (
    <View
      ref={last}
      {...(title && { role: 'group', 'aria-label': title, tabIndex: -1 })}
      onFocus={({ target }) => {
        // A text field would bring up a phone's keyboard.
        if (!(target as unknown as HTMLElement).matches('input, textarea')) last.current = target as View;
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
