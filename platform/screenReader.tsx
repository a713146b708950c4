import type { ReactNode } from 'react';

type ScreenProps = { title?: string; children: ReactNode };

/** Around a screen. A phone tells by itself which screen has opened. */
export const ScreenFocus = ({ children }: ScreenProps): ReactNode => children;

/** For the view around choices. A phone needs no more than the choices themselves. */
export const listbox = {};
