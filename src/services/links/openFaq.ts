import { ZENDESK_LANG, type LanguageCode } from "@/i18n/languages";
import { linking } from "@/platform/linking";
import { settings } from "@/settings";

/** The help centre's first page, outside the app. */
export function openFaq(language: LanguageCode): void {
  linking.open(`${settings.helpCentreHost}/hc/${ZENDESK_LANG[language]}`).catch(() => undefined);
}
