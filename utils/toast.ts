type Toast = { type: 'success' | 'error'; text1: string };

let host: ((toast: Toast) => void) | undefined;

/** A short message over everything else, which goes by itself. */
export const showToast = (type: Toast['type'], text1: string) => host?.({ type, text1 });

/** The splash screen shows them in its own way; the host of all others loads after it and takes its place. */
export const connectToasts = (show: (toast: Toast) => void) => void (host = show);
