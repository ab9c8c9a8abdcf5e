import { settings } from "@/settings";

interface Preferences {
  lang: string;
  currency?: string;
}

/** The setting may bring a query of its own. */
const [page, query = "source=mobile_app"] = settings.assistantPage.split("?");

export function assistantAddress({ lang, currency }: Preferences): string {
  const preferences = new URLSearchParams({ locale: lang, ...(currency && { currency }) });
  return `${page}?${query}&${preferences}`;
}
