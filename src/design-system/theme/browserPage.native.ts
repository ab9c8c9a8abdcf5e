/** Phones have no page; the fonts are installed with the app. */
export function prepareBrowserPage(): void {}
