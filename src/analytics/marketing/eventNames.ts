/* eslint-disable @typescript-eslint/no-redeclare -- a table of values and a type of one name */

/** The events that marketing follows. */
export const EventName = {
  Search: "search",
  EngineSearch: "engine_search",
  ContentView: "content_view",
  AddToWishlist: "add_to_wishlist",
  Share: "share",
  ScreenshotDetailHotel: "screenshot_hotel_page",
  InitiatedCheckout: "initiated_checkout",
  Purchase: "purchase",
  BookingCancelled: "booking_cancelled",
  CompletedRegistration: "completed_registration",
  Login: "login",
  Rate: "rate",
  HotelCardClick: "hotel_card_click",
  TunnelBlacklistWarningDisplay: "tunnel_blacklist_warning_display",
  TunnelBlacklistWarningView: "tunnel_blacklist_warning_view",
  ConfirmationPageBookingReason: "confirmation_page_booking_reason",
  CheckoutUpdate: "checkout_update",
  SearchResults: "search_results",
  Error: "error",
} as const;
export type EventName = (typeof EventName)[keyof typeof EventName];

/** As the attribution service's own lists spell some of them. Nothing is sent under these names. */
export const AfEventName = {
  Search: "af_search",
  ContentView: "af_content_view",
  AddToWishlist: "af_add_to_wishlist",
  Share: "af_share",
  ScreenshotDetailHotel: "af_screenshot_hotel_page",
  InitiatedCheckout: "af_initiated_checkout",
  Purchase: "af_purchase",
  CompletedRegistration: "af_completed_registration",
  Login: "af_login",
  Rate: "af_rate",
} as const;
