import type { ReactNode } from 'react';

type ScreenProps = { title?: string; children: ReactNode };

/** Around a screen. A phone tells by itself which screen has opened. */
export const ScreenFocus = ({ children }: ScreenProps): ReactNode => children;

type PartProps = {
  role: string;
  'aria-expanded'?: boolean;
  'aria-selected'?: boolean;
  'aria-controls'?: string;
};

/** Inside what a library makes pressable without a role: in a browser it says what that is. */
export const Part = (_: PartProps): ReactNode => null;
