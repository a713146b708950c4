let open = 0;

/** Web pages inside the app share the phone's cookies: while one is open they must not be cleared. */
export const isWebHostOpen = () => open > 0;

/** Tells that a web host has been mounted; call what it returns when the host goes. */
export function webHostOpened() {
  open += 1;
  return () => void (open -= 1);
}
