// A browser's back button belongs to the browser.
export const onBackButton = (_handler: () => void) => () => {};
