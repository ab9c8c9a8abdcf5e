/**
 * The phones' script engine may come without plural rules; then these stand in, with the app's languages alone.
 * They must be there before the first message: the message kit looks for them itself, and gives up without them.
 */
if (typeof Intl.PluralRules !== "function") {
  require("@formatjs/intl-pluralrules/polyfill-force.js");
  require("@formatjs/intl-pluralrules/locale-data/de.js");
  require("@formatjs/intl-pluralrules/locale-data/en.js");
  require("@formatjs/intl-pluralrules/locale-data/es.js");
  require("@formatjs/intl-pluralrules/locale-data/fr.js");
  require("@formatjs/intl-pluralrules/locale-data/it.js");
  require("@formatjs/intl-pluralrules/locale-data/ko.js");
  require("@formatjs/intl-pluralrules/locale-data/nl.js");
  require("@formatjs/intl-pluralrules/locale-data/pt.js");
  require("@formatjs/intl-pluralrules/locale-data/pt-PT.js");
  require("@formatjs/intl-pluralrules/locale-data/tr.js");
  require("@formatjs/intl-pluralrules/locale-data/zh.js");
}

export function pluralRules(locale: string): Intl.PluralRules {
  // The other way to match, "best fit", asks the stand-in for `Intl.Locale`, which that engine lacks as well.
  return new Intl.PluralRules(locale, { localeMatcher: "lookup" });
}
