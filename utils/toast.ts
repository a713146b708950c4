type Toast = { type: 'success' | 'error'; text1: string };

let host: ((toast: Toast) => void) | undefined;
let waiting: Toast | undefined;

/** A short message over everything else, which goes by itself. */
export function showToast(type: Toast['type'], text1: string) {
  const toast = { type, text1 };
  if (host) host(toast);
  else waiting = toast;
}

/** The host loads after the first screen; what came before it shows now. */
export function connectToasts(show: (toast: Toast) => void) {
  host = show;
  if (waiting) show(waiting);
  waiting = undefined;
}
