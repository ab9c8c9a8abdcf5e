import type { LocaleRemoteConfig } from "@/markets/marketRecord";
import { isOwnWebPage } from "@/services/links/ownWebPages";
import { settings } from "@/settings";

interface ProfileLegalRouteParams {
  /** "legal", "privacy" or "GTU"; the first when absent. */
  type?: string;
  uri?: string;
}

type LegalPages = Pick<LocaleRemoteConfig, "legalMentions" | "dataPrivacy" | "termsAndConditions">;

/**
 * Any link can open the page, and its header says whose it is: what isn't the brand's own gives way to the market's page
 * of that type.
 */
export function getLegalAddress({ type, uri = "" }: ProfileLegalRouteParams, market: LegalPages): string {
  const { legalMentions, dataPrivacy, termsAndConditions } = market;
  const isMarkets =
    [legalMentions, dataPrivacy, termsAndConditions].includes(uri) && uri.startsWith("https:");
  if (isMarkets || isOwnWebPage(uri)) return uri;
  const own = type === "privacy" ? dataPrivacy : type === "GTU" ? termsAndConditions : legalMentions;
  return own || settings.webHost;
}
