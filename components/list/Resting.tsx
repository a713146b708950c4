import { type ReactNode, Suspense, use } from 'react';

const never = new Promise<never>(() => {});
const Wait = () => use(never);

/** Keeps its content as it is for as long as `isResting`: nothing in it is drawn or measured anew. */
export const Resting = ({ isResting, children }: { isResting: boolean; children: ReactNode }) => (
  <Suspense>
    {isResting && <Wait />}
    {children}
  </Suspense>
);
