/** The fonts are installed with the app. */
export function installFontFaces(): void {}
