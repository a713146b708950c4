import { useState, type ReactNode } from 'react';

import { DialogGuard } from '../../components/ModalRoot';
import { useTurn } from '../../components/turn';

type Props = {
  isOpen: boolean;
  /** Called when the pop-up could not be shown, so that the next tap is a new try and nothing waits for it. */
  close: () => void;
  children: (isShown: boolean) => ReactNode;
};

/**
 * A pop-up of the home tab. It waits while another one is open. Its code loads when it first shows; from then on it
 * stays, so that it can leave softly.
 */
export function PopUp({ isOpen, close, children }: Props) {
  const isShown = useTurn(isOpen);
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  if (!wasShown) return null;
  const fail = () => {
    setWasShown(false);
    close();
  };
  return <DialogGuard onFailure={fail}>{children(isShown)}</DialogGuard>;
}
