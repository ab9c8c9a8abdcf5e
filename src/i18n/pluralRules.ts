/** Browsers and test runs know every language's plural forms by themselves. */
export const pluralRules = (locale: string): Intl.PluralRules => new Intl.PluralRules(locale);
