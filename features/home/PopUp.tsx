import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';

import { DialogGuard } from '../../components/ModalRoot';

type Props = { isOpen: boolean; children: (isShown: boolean) => ReactNode };

/**
 * A pop-up of the home tab. It waits while another screen is in front. Its code loads when it first shows; from then
 * on it stays, so that it can leave softly.
 */
export function PopUp({ isOpen, children }: Props) {
  const isShown = useIsFocused() && isOpen;
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  if (!wasShown) return null;
  return <DialogGuard modal={isShown}>{children(isShown)}</DialogGuard>;
}
