import type { CurrencyCode } from "@/constants/currencies";

/** What fits one market. Every field may be absent. */
export interface LocaleRemoteConfig {
  contacts?: { phoneNumber?: string; email?: string };
  currency?: CurrencyCode;
  /** Pages of the market's web site. */
  legalMentions?: string;
  termsAndConditions?: string;
  dataPrivacy?: string;
  location?: { coordinates: [latitude: number, longitude: number]; zoom: number };
  /** Place slug of searches made without a chosen place, as "france/ile-de-france/paris". */
  searchPage?: string;
  /** "HH:mm": from this time of day on, the default check-in date is tomorrow. */
  timeBeforeTomorrow?: string;
  defaultOfferTypes?: string[];
  offerTypes?: Record<string, { label: string }>;
  /** As "en_US", or a bare language. */
  locale?: string;
  reviewRate?: { rate: string; siteName: string };
  showPayAtTheHotelFilter?: boolean;
  /** The market's web host, without a scheme: `webAddress` of the settings adds it. */
  domain?: string;
  displayPromotionCode?: boolean;
  showPromoCodeFilter?: boolean;
  showGiftCardFilter?: boolean;
  displayGiftCardPurchaseInProfile?: boolean;
  homeTrending?: {
    title: string;
    badge: string;
    imageUrl: string;
    trackingName: string;
    filters: Record<string, unknown>;
  };
  /** Only the first entry counts. */
  lumivale?: { slug: string; cityName: string; enabled: boolean }[];
  amplitude?: { sessionReplaySampleRate: number };
}
