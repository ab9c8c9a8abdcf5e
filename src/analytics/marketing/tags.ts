/** One function for each marketing event that is sent: to all four services, or to product analytics alone. */
import { EventName } from "./eventNames";
import { sendEvent, type TagPayload } from "./sendEvent";

const toAll = (name: EventName) => (payload: TagPayload) => sendEvent(name, payload);
const toProductAnalytics = (name: EventName) => (payload: TagPayload) => sendEvent(name, payload, true);

export const engineSearchTag = toAll(EventName.EngineSearch);
export const contentViewTag = toAll(EventName.ContentView);
export const addToWishlistTag = toAll(EventName.AddToWishlist);
export const shareTag = toAll(EventName.Share);
export const initiatedCheckoutTag = toAll(EventName.InitiatedCheckout);
export const purchaseTag = toAll(EventName.Purchase);
export const cancelledTag = toAll(EventName.BookingCancelled);
export const completedRegistrationTag = toAll(EventName.CompletedRegistration);
export const loginTag = toAll(EventName.Login);
export const rateTag = toAll(EventName.Rate);

export const hotelCardClickTag = toProductAnalytics(EventName.HotelCardClick);
export const tunnelBlacklistWarningViewTag = toProductAnalytics(EventName.TunnelBlacklistWarningView);
export const tunnelBlacklistWarningDisplayTag = toProductAnalytics(EventName.TunnelBlacklistWarningDisplay);
export const confirmationPageBookingReasonTag = toProductAnalytics(EventName.ConfirmationPageBookingReason);
export const checkoutUpdateTag = toProductAnalytics(EventName.CheckoutUpdate);
export const searchResultsTag = toProductAnalytics(EventName.SearchResults);
export const errorTag = toProductAnalytics(EventName.Error);
