/**
 * The first script of a page that wants to be shown inside the app in a browser, where it stands in for the phone's web
 * view. It runs what its frame's owner sends, so only pages for trials may have it.
 */
export const pageBridge = `
if (parent !== window) {
  const tell = (message) => parent.postMessage(message, '*');
  window.ReactNativeWebView = { postMessage: (text) => tell(String(text)) };
  addEventListener('load', () => tell({ loaded: location.href }));
  addEventListener('pageshow', (event) => event.persisted && tell({ loaded: location.href }));
  addEventListener('message', ({ source, data }) => {
    if (source === parent && typeof data?.run === 'string') (0, eval)(data.run);
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({ wanted: link.href });
  });
}
`;
