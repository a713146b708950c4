const handlers: (() => void)[] = [];

/** Runs `handler` in place of what the browser's back button does. Call what it returns to stop. */
export function onBackButton(handler: () => void) {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

/** The same for what lies over a screen; the Escape key dismisses it too. */
export function onDismissKey(handler: () => void) {
  const pressed = ({ key }: KeyboardEvent) => key === 'Escape' && handler();
  const stop = onBackButton(handler);
  document.addEventListener('keyup', pressed);
  return () => {
    stop();
    document.removeEventListener('keyup', pressed);
  };
}

/**
 * Makes the browser's back button work as a phone's: the newest handler gets it, else `goBack`, which tells whether
 * there was a screen to go back to. The page stands on an entry of its own in the history; leaving that is the press.
 */
export function connectBackButton(goBack: () => boolean) {
  const stand = () => history.pushState(null, '');
  const pressed = () => {
    stand(); // first, since a handler may itself go back in the history
    const handler = handlers.at(-1);
    if (handler) handler();
    else if (!goBack()) history.go(-2); // out of the app; with nothing before it, the page stays
  };
  stand();
  window.addEventListener('popstate', pressed);
  return () => window.removeEventListener('popstate', pressed);
}
