import { useRef } from 'react';

/** What a customer reads above a link of the partner's. */
export const invitation = (link: string) =>
  `Use this link to get lowest quotes from leading companies for your insurance!!\n${link}`;

/** The phone's share sheet takes a moment to open: whether this tap is none of those that meanwhile hit the button. */
export function useShareTap() {
  const last = useRef(0);
  return () => {
    if (Date.now() - last.current < 1500) return false;
    last.current = Date.now();
    return true;
  };
}
