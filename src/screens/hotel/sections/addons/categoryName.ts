import type { Formatter } from "@/i18n/formatter";
import { formatServerText } from "@/i18n/serverTexts";

/** The server names a category by a message id. */
export const getCategoryName = (name: string, intl: Formatter): string =>
  formatServerText(intl, name, intl.formatMessage({ id: "common.addon.other" }));
