import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsInFront } from '../../../components/Layers';
import { useAction } from '../../../store/listen';

/** Renews what a game or the shop may have changed: when the partner is back, and when the wheel pays only after that. */
export function useCoinsChanged(renew: () => void) {
  const isInFront = useIsInFront();
  const wasInFront = useRef(true);
  const onReturn = useEffectEvent(renew);
  useEffect(() => {
    if (isInFront && !wasInFront.current) onReturn();
    wasInFront.current = isInFront;
  }, [isInFront]);
  useAction('SPIN_SUBMIT', () => isInFront && renew());
}
