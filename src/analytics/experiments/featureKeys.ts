/** The flags of the A/B-testing service. Spellings are the service's own. */
export const FEATURE_KEYS = {
  // These three only check that the service splits visitors evenly.
  A_A_TEST: "a_a_test",
  A_A_A_TEST: "a_a_a_test",
  A_A_A_ATEST: "a_a_a_a_test",
  OFFER_POLICY_NANR_WHITHOUT_REDUCTION: "_hotel_-_offers-policy-nanr_without_reduction",
  STRESS_MARKETING_LOT1: "_search_-_stress_marketing_lot1",
  TUNNEL_REINSURANCE_PAYMENT_FORM: "tunnel_reinsurance_payment_form",
  OFFER_REASSURANCE_DIFFERENT_PRICE: "offer_reassurance_-_fully_flex_non_refundable_-_different_price",
  OFFER_REASSURANCE_SAME_PRICE: "offer_reassurance_-_fully_flex_non_refundable_-_same_price",
  OFFER_REASSURANCE_THREE_POLICIES: "offer_reassurance_-_fully_flex_non_refundable_semi_flex",
  SEARCH_INSTANT_CHECKIN: "_search_-_instant_checkin",
  HOTEL_DETAIL_CALENDAR_DISPLAY_IMPROVEMENT: "hotel_detail_-_calendar_display_improvement_",
  ENABLE_ATT: "enable_att",
  SEARCH_ENGINE_WITH_INTENT: "search_engine_with_intent",
  SEARCH_ENGINE_WITHOUT_INTENT: "search_engine_without_intent",
  ONBOARDING_REDESIGN: "onboarding_redesign",
  OFFER_CARD: "offer_card",
  AGENT_IA: "agent-ia",
  IMAGE_SORTING_TAGS: "image_sorting_tags",
  PRICES_INCLUDE_ALL_TAXES_US: "prices_include_all_taxes_us",
  NEW_HOME_PAGE: "new_home_page",
  LIVE_ACTIVITY_PANIER_ABANDONNE: "live_activity_panier_abandonne",
  TOP_FILTER_SEARCH: "top_filter_search",
  HOTEL_DETAIL_DAYPASS_HIGHLIGHT: "hotel_detail_daypass_highlight",
  HOTEL_DETAIL_HEADER_REDESIGN: "hotel_detail_header_redesign",
} as const;
export type FeatureKey = (typeof FEATURE_KEYS)[keyof typeof FEATURE_KEYS];
