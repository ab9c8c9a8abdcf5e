/**
 * What each operation must send, one row an operation. The check runs against a bare server in `operations.test.ts`
 * and can run against any back end that tells what it received.
 */
import { getArticle } from "./articles/getArticle";
import { listArticlesByHost } from "./articles/listArticlesByHost";
import { listArticlesByHostAndIds } from "./articles/listArticlesByHostAndIds";
import { listArticleSlugs } from "./articles/listArticleSlugs";
import { listHomepageArticles } from "./articles/listHomepageArticles";
import { canBookOffer } from "./bookings/canBookOffer";
import { cancelBooking } from "./bookings/cancelBooking";
import { changeDateBooking } from "./bookings/changeDateBooking";
import { declareNoShowDisputed } from "./bookings/declareNoShowDisputed";
import { getAddonList } from "./bookings/getAddonList";
import { getBooking } from "./bookings/getBooking";
import { getBookingToCancelOffline } from "./bookings/getBookingToCancelOffline";
import { getBookingToCancelOnline } from "./bookings/getBookingToCancelOnline";
import { getPciBookingCardEntryFormUrl } from "./bookings/getPciBookingCardEntryFormUrl";
import { reloadPciCardToken } from "./bookings/reloadPciCardToken";
import { sendBookingConfirmationEmail } from "./bookings/sendBookingConfirmationEmail";
import { sendBookingConfirmationSMS } from "./bookings/sendBookingConfirmationSMS";
import { shareBooking } from "./bookings/shareBooking";
import { updateAddonsBooking } from "./bookings/updateAddonsBooking";
import { updateBookingAnonymized } from "./bookings/updateBookingAnonymized";
import { updateBookingContextData } from "./bookings/updateBookingContextData";
import { updatePciBookingToken } from "./bookings/updatePciBookingToken";
import { updateSpecialRequest } from "./bookings/updateSpecialRequest";
import { listDaypassHotels } from "./daypass/listDaypassHotels";
import { subscribeDaypassNewsletter } from "./daypass/subscribeDaypassNewsletter";
import { getHotelRssFeed } from "./feeds/getHotelRssFeed";
import { getLandingRssFeed } from "./feeds/getLandingRssFeed";
import { getProductAdsRssFeed } from "./feeds/getProductAdsRssFeed";
import { getSearchRssFeed } from "./feeds/getSearchRssFeed";
import { checkoutGiftCard } from "./gift-cards/checkoutGiftCard";
import { checkoutGiftCardAdyen } from "./gift-cards/checkoutGiftCardAdyen";
import { createGiftCard } from "./gift-cards/createGiftCard";
import { getGiftCard } from "./gift-cards/getGiftCard";
import { getGiftCardAdyenConfig } from "./gift-cards/getGiftCardAdyenConfig";
import { getGiftCardDiscount } from "./gift-cards/getGiftCardDiscount";
import { listGiftCardAdyenOnlinePaymentMethods } from "./gift-cards/listGiftCardAdyenOnlinePaymentMethods";
import { listGiftCardDiscount } from "./gift-cards/listGiftCardDiscount";
import { sendGiftCardAdyenPaymentDetails } from "./gift-cards/sendGiftCardAdyenPaymentDetails";
import { getHotelAddonsByCategory } from "./hotels/getHotelAddonsByCategory";
import { getHotelBySlug } from "./hotels/getHotelBySlug";
import { getHotelFirstAvailability } from "./hotels/getHotelFirstAvailability";
import { getHotelPreviewByHash } from "./hotels/getHotelPreviewByHash";
import { listCrossSaleHotel } from "./hotels/listCrossSaleHotel";
import { listHomePageHotels } from "./hotels/listHomePageHotels";
import { listHotelAddonCategories } from "./hotels/listHotelAddonCategories";
import { listHotelAssetEquipments } from "./hotels/listHotelAssetEquipments";
import { listHotelAvailabilities } from "./hotels/listHotelAvailabilities";
import { listHotelEquipments } from "./hotels/listHotelEquipments";
import { listHotelOffers } from "./hotels/listHotelOffers";
import { listHotelPhotos } from "./hotels/listHotelPhotos";
import { listHotelRatePlans } from "./hotels/listHotelRatePlans";
import { listHotelReviews } from "./hotels/listHotelReviews";
import { listHotelsById } from "./hotels/listHotelsById";
import { listHotelTaxesAndFees } from "./hotels/listHotelTaxesAndFees";
import { getLandingPage } from "./landing-pages/getLandingPage";
import { listArticleLandingPages } from "./landing-pages/listArticleLandingPages";
import { listArticleLandingPagesByHost } from "./landing-pages/listArticleLandingPagesByHost";
import { listFeaturedArticleLandingPages } from "./landing-pages/listFeaturedArticleLandingPages";
import { listLandingPagesByHost } from "./landing-pages/listLandingPagesByHost";
import { listAmenitiesAccessIncludedGroups } from "./offers/listAmenitiesAccessIncludedGroups";
import { listLumivaleOfferFilters } from "./offers/listLumivaleOfferFilters";
import { listLumivaleOffersById } from "./offers/listLumivaleOffersById";
import { listLumivaleOffersBySlug } from "./offers/listLumivaleOffersBySlug";
import { listLumivaleOfferThematics } from "./offers/listLumivaleOfferThematics";
import { listOfferAddons } from "./offers/listOfferAddons";
import { listOfferThematics } from "./offers/listOfferThematics";
import { adyenBookingCheckout } from "./orders/adyenBookingCheckout";
import { adyenBookingPaymentDetails } from "./orders/adyenBookingPaymentDetails";
import { applyPromotionCode } from "./orders/applyPromotionCode";
import { confirmBooking } from "./orders/confirmBooking";
import { confirmSMSCodeBooking } from "./orders/confirmSMSCodeBooking";
import { createCustomerOrder } from "./orders/createCustomerOrder";
import { createGuestOrder } from "./orders/createGuestOrder";
import { getBookingAdyenConfig } from "./orders/getBookingAdyenConfig";
import { getOrderAdyenPaymentMethods } from "./orders/getOrderAdyenPaymentMethods";
import { getTemporaryOrder2 } from "./orders/getTemporaryOrder2";
import { pciBookingCheckout } from "./orders/pciBookingCheckout";
import { requestBookingPayment } from "./orders/requestBookingPayment";
import { sendCustomerSurvey } from "./orders/sendCustomerSurvey";
import { setAddonBooking } from "./orders/setAddonBooking";
import { stripeBookingCheckout } from "./orders/stripeBookingCheckout";
import { updateBookingDetail } from "./orders/updateBookingDetail";
import { addBookingReview } from "./reviews/addBookingReview";
import { addReservationReview } from "./reviews/addReservationReview";
import { addReservationReviewPromoterScore } from "./reviews/addReservationReviewPromoterScore";
import { getReservationReview } from "./reviews/getReservationReview";
import { countListHotel } from "./search/countListHotel";
import { getAutocomplete } from "./search/getAutocomplete";
import { getAutocompleteMakeSearchUrl } from "./search/getAutocompleteMakeSearchUrl";
import { getHotelCard } from "./search/getHotelCard";
import { listHotelMarkers } from "./search/listHotelMarkers";
import { listHotels } from "./search/listHotels";
import { listTopCitiesByHost } from "./search/listTopCitiesByHost";
import { addUserFavorite } from "./users/addUserFavorite";
import { anonymizeUser } from "./users/anonymizeUser";
import { askResetUserPassword } from "./users/askResetUserPassword";
import { checkActiveUserBooking } from "./users/checkActiveUserBooking";
import { listOfflineUserFavorites } from "./users/listOfflineUserFavorites";
import { listUserBookings } from "./users/listUserBookings";
import { listUserFavorites } from "./users/listUserFavorites";
import { loginUser } from "./users/loginUser";
import { logoutUser } from "./users/logoutUser";
import { me } from "./users/me";
import { registerAnonymousUser } from "./users/registerAnonymousUser";
import { registerUser } from "./users/registerUser";
import { removeUserFavorite } from "./users/removeUserFavorite";
import { resetUserPassword } from "./users/resetUserPassword";
import { updateUser } from "./users/updateUser";
import { updateUserNewsletterOptin } from "./users/updateUserNewsletterOptin";

export interface OperationCase {
  name: string;
  call: () => Promise<unknown>;
  /** Method, path and decoded query; "<now>" stands for the current time in milliseconds. */
  sends: string;
  body?: unknown;
  /** Sent through the search API's client. */
  search?: boolean;
  /** Carries the user's credentials. */
  signedIn?: boolean;
  mergePatch?: boolean;
  language?: string;
  currency?: string;
}

export const apiToken = "dG9rZW46YWNjb3VudA==";
const day = "2030-05-04";
const host = "www.brand.example";
const person = {
  email: "a@b.c",
  phoneNumber: "+33 6-12 34",
  firstName: "Ada",
  lastName: "Byron",
  language: "FR",
};
const sentPerson = { ...person, phoneNumber: "+3361234" };
const card = {
  templateId: 7,
  toFirstname: "Ada",
  toLastname: "Byron",
  toEmail: "a@b.c",
  fromFirstname: "Bo",
  message: "Hi",
  showPrice: false,
};
const order = { ratePlanUuid: "r1", ratePlanPolicyUuid: "p1", checkinDate: day, addons: { 5: 2 }, origin: 8 };
const guest = {
  guestLastName: "Byron",
  guestFirstName: "Ada",
  guestPhoneNumber: "+3361234",
  customerUuid: "c1",
};
const choices = { customerComment: "", termsAndConditionsOfUse: true, newsletterSubscription: false };
const review = {
  guestLastName: "Byron",
  guestFirstName: "Ada",
  recommendationRating: 9,
  checkinRating: 5,
  hotelFacilitiesRating: 4,
  roomCleanlinessRating: 3,
  staffRating: 2,
  valueForMoneyRating: 1,
};

// prettier-ignore
export const operationCases: OperationCase[] = [
  // users
  { name: "loginUser", call: () => loginUser({ data: { username: "a@b.c", password: "p" } }), sends: "POST /login", body: { username: "a@b.c", password: "p" } },
  { name: "logoutUser", call: () => logoutUser({ apiToken }), sends: "GET /users/logout", signedIn: true },
  { name: "me", call: () => me({ id: 7, apiToken }), sends: "GET /users/7", signedIn: true },
  { name: "registerUser", call: () => registerUser({ data: { ...person, password: "p", newsletterSubscription: true } }), sends: "POST /users", body: { ...sentPerson, password: "p", confirmPassword: "p", newsletterSubscription: true } },
  { name: "registerAnonymousUser", call: () => registerAnonymousUser({ data: person }), sends: "POST /users/anonymous", body: sentPerson },
  { name: "updateUser", call: () => updateUser({ id: 7, apiToken, data: { firstName: "Ada" } }), sends: "PUT /users/7", signedIn: true, body: { firstName: "Ada" } },
  { name: "updateUserNewsletterOptin", call: () => updateUserNewsletterOptin({ id: 7, apiToken, data: { hasSubscribedToNewsletter: false } }), sends: "PUT /users/7/newsletter-preference/update", signedIn: true, body: { hasSubscribedToNewsletter: false } },
  { name: "askResetUserPassword", call: () => askResetUserPassword({ data: { emailAddress: "a@b.c" } }), sends: "POST /users/password-reset", body: { emailAddress: "a@b.c" } },
  { name: "resetUserPassword", call: () => resetUserPassword({ key: "k1", data: { password: "p" } }), sends: "POST /users/reset-password/k1", body: { password: "p" } },
  { name: "anonymizeUser", call: () => anonymizeUser({ id: 7, apiToken }), sends: "PATCH /users/7/anonymized", signedIn: true, mergePatch: true, body: { toBeAnonymized: true } },
  { name: "checkActiveUserBooking", call: () => checkActiveUserBooking({ apiToken }), sends: "GET /users/active-orders", signedIn: true },
  { name: "listUserBookings", call: () => listUserBookings({ apiToken, params: { "checkin-after": day, page: 1 } }), sends: "GET /users/orders?checkin-after=2030-05-04&page=1", signedIn: true },
  { name: "listUserFavorites", call: () => listUserFavorites({ apiToken, params: { page: 1, limit: 10 } }), sends: "GET /users/favorites/hotels?page=1&limit=10", signedIn: true },
  { name: "listOfflineUserFavorites", call: () => listOfflineUserFavorites({ params: { hotelIds: [3, 7], page: 1, limit: 10 } }), sends: "GET /favorites/hotels?hotelIds[]=3&hotelIds[]=7&page=1&limit=10" },
  { name: "addUserFavorite", call: () => addUserFavorite({ id: 7, apiToken, data: { hotelIds: [3] } }), sends: "POST /users/7/favorites/hotels", signedIn: true, body: { hotelIds: [3] } },
  { name: "removeUserFavorite", call: () => removeUserFavorite({ hotelId: 3, apiToken }), sends: "DELETE /users/favorites/hotels/3", signedIn: true },
  // hotels
  { name: "getHotelBySlug", call: () => getHotelBySlug({ slug: "hotel-du-lac" }), sends: "GET /hotels/hotel-du-lac" },
  { name: "listHotelRatePlans", call: () => listHotelRatePlans({ id: 12, params: { checkinDate: day } }), sends: "GET /hotel/12/rate-plans?checkinDate=2030-05-04&timestamp=<now>&features[]=offersMerged" },
  { name: "listHotelOffers", call: () => listHotelOffers({ id: 12, params: { checkinDate: day } }), sends: "GET /hotel/12/offers?checkinDate=2030-05-04&timestamp=<now>" },
  { name: "listHotelAvailabilities", call: () => listHotelAvailabilities({ id: 12, params: { offerId: undefined, withPrice: true } }), sends: "GET /hotel/12/calendar/availabilities?withPrice=true" },
  { name: "listHotelAddonCategories", call: () => listHotelAddonCategories({ id: 12 }), sends: "GET /hotel/12/addons" },
  { name: "getHotelAddonsByCategory", call: () => getHotelAddonsByCategory({ hotelId: 12, categoryId: 4 }), sends: "GET /hotel/12/addons/4" },
  { name: "listHotelReviews", call: () => listHotelReviews({ id: 12, params: { page: 2 } }), sends: "GET /reviews/hotels/12?page=2" },
  { name: "listHotelTaxesAndFees", call: () => listHotelTaxesAndFees({ id: 12, params: { checkinDate: null } }), sends: "GET /hotel/12/taxes-and-fees" },
  { name: "listHotelPhotos", call: () => listHotelPhotos({ id: 12 }), sends: "GET /hotel/12/photos" },
  { name: "getHotelFirstAvailability", call: () => getHotelFirstAvailability({ id: 12 }), sends: "GET /hotel/12/get-first-availability" },
  { name: "getHotelPreviewByHash", call: () => getHotelPreviewByHash({ hash: "h1" }), sends: "GET /hotels/h1/preview" },
  { name: "listHotelEquipments", call: () => listHotelEquipments(), sends: "GET /hotel/equipment-reference/list" },
  { name: "listHotelAssetEquipments", call: () => listHotelAssetEquipments(), sends: "GET /asset/equipment-reference/list" },
  { name: "listCrossSaleHotel", call: () => listCrossSaleHotel({ params: { hotelIdToExcludeForNearestSearch: [1, 2], commercialType: "daypass" } }), sends: "GET /cross-sale/hotels?hotelIdToExcludeForNearestSearch[]=1&hotelIdToExcludeForNearestSearch[]=2&commercialType=daypass" },
  { name: "listHomePageHotels", call: () => listHomePageHotels({ abtestTaxesAndFeesUS: "abtest=1" }), sends: "GET /homepage/featured-hotels?abtest=1" },
  { name: "listHotelsById", call: () => listHotelsById({ ids: [12, 34] }), sends: "GET /homepage/event-featured-hotels?hotelsIds=12,34" },
  // search
  { name: "listHotels", call: () => listHotels({ params: { placeSlug: "france/paris", stars: [4, 5], sort: undefined, page: 1 }, abtestTaxesAndFeesUS: "abtest=1" }), sends: "GET /search/hotels?abtest=1&placeSlug=france/paris&stars[]=4&stars[]=5&page=1", search: true },
  { name: "listHotelMarkers", call: () => listHotelMarkers({ params: { centroid: [48.85, 2.35] } }), sends: "GET /search/hotels/markers?centroid[]=48.85&centroid[]=2.35", search: true },
  { name: "countListHotel", call: () => countListHotel({ params: { boundingBox: "48.9,2.3,48.8,2.25" } }), sends: "GET /search/hotels/count/filters?boundingBox=48.9,2.3,48.8,2.25", search: true },
  { name: "getHotelCard", call: () => getHotelCard({ id: 12, params: { checkinDate: day } }), sends: "GET /search/specific-hotel/12?checkinDate=2030-05-04", search: true },
  { name: "getAutocomplete", call: () => getAutocomplete({ data: { searchQuery: " " } }), sends: "POST /autocomplete", body: { searchQuery: " " } },
  { name: "getAutocompleteMakeSearchUrl", call: () => getAutocompleteMakeSearchUrl({ data: { geohash: "u09" } }), sends: "POST /autocomplete-make-search-url", body: { geohash: "u09" } },
  { name: "listTopCitiesByHost", call: () => listTopCitiesByHost({ host }), sends: "GET /search-page/top/cities/www.brand.example" },
  // offers
  { name: "listAmenitiesAccessIncludedGroups", call: () => listAmenitiesAccessIncludedGroups(), sends: "GET /offer/amenities-access-included-groups" },
  { name: "listLumivaleOffersById", call: () => listLumivaleOffersById({ params: { ids: [1] } }), sends: "GET /lumivale-highlight-offer?ids[]=1", search: true },
  { name: "listLumivaleOffersBySlug", call: () => listLumivaleOffersBySlug({ params: { placeSlug: "paris", page: 2 } }), sends: "GET /lumivale-offer?placeSlug=paris&page=2", search: true },
  { name: "listLumivaleOfferFilters", call: () => listLumivaleOfferFilters({ params: { placeSlug: "paris" } }), sends: "GET /lumivale/thematic-list?placeSlug=paris", search: true },
  { name: "listLumivaleOfferThematics", call: () => listLumivaleOfferThematics(), sends: "GET /offer/lumivale/list", search: true },
  { name: "listOfferThematics", call: () => listOfferThematics(), sends: "GET /offer/thematic/list", search: true },
  { name: "listOfferAddons", call: () => listOfferAddons({ offerId: "r1", params: { checkinDate: day } }), sends: "GET /bookings/offer/r1/addons?checkinDate=2030-05-04" },
  // daypass
  { name: "listDaypassHotels", call: () => listDaypassHotels({ params: { page: 1 } }), sends: "GET /search/daypass?page=1", search: true },
  { name: "subscribeDaypassNewsletter", call: () => subscribeDaypassNewsletter({ data: { email: "a@b.c" } }), sends: "POST /daypass/newsletter-subscription", body: { email: "a@b.c" } },
  // bookings
  { name: "canBookOffer", call: () => canBookOffer({ offerId: "r1", params: { checkinDate: day, quantity: undefined, addons: { 5: 2, 6: 1 } } }), sends: "GET /bookings/offers/r1/can-book?features[refacto-tunnel-error]=true&checkinDate=2030-05-04&addons[5]=2&addons[6]=1" },
  { name: "getBooking", call: () => getBooking({ bookingUUID: "b1" }), sends: "GET /tunnel/booking/b1" },
  { name: "getBookingToCancelOffline", call: () => getBookingToCancelOffline({ bookingReference: "REF", params: { email: "a+b@c.d" } }), sends: "GET /order/REF/can-cancel?bookingRef=REF&email=a%2Bb@c.d" },
  { name: "getBookingToCancelOnline", call: () => getBookingToCancelOnline({ bookingReference: "REF", params: { phoneNumber: "+331" }, apiToken }), sends: "GET /users/order/REF/can-cancel?bookingRef=REF&phoneNumber=%2B331", signedIn: true },
  { name: "getPciBookingCardEntryFormUrl", call: () => getPciBookingCardEntryFormUrl({ bookingUuid: "b1", params: { hostname: "https://brand.example" } }), sends: "GET /bookings/b1/pci/request-card-entry-form-url?hostname=https://brand.example" },
  { name: "reloadPciCardToken", call: () => reloadPciCardToken({ bookingUuid: "b1" }), sends: "POST /bookings/b1/pci/reload-pci-booking-token", body: {} },
  { name: "updatePciBookingToken", call: () => updatePciBookingToken({ bookingUuid: "b1", data: { token: "t" } }), sends: "PATCH /bookings/b1/pci/update-pci-booking-token", body: { token: "t" } },
  { name: "sendBookingConfirmationEmail", call: () => sendBookingConfirmationEmail({ bookingUuid: "b1", data: { email: "a@b.c" } }), sends: "PUT /bookings/b1/confirmation-email", body: { email: "a@b.c" } },
  { name: "sendBookingConfirmationSMS", call: () => sendBookingConfirmationSMS({ bookingUuid: "b1" }), sends: "GET /bookings/b1/confirmation/sms" },
  { name: "updateBookingAnonymized", call: () => updateBookingAnonymized({ bookingUuid: "b1" }), sends: "PUT /bookings/b1/anonymize", mergePatch: true, body: { anonymize: true } },
  { name: "updateSpecialRequest", call: () => updateSpecialRequest({ bookingUuid: "b1", data: { arrivalTime: "11:00" } }), sends: "PATCH /bookings/b1/special-request", mergePatch: true, body: { arrivalTime: "11:00", comment: "", progressWorkflow: true } },
  { name: "updateBookingContextData", call: () => updateBookingContextData({ bookingUuid: "b1", data: { a: 1 } }), sends: "PATCH /booking/b1/update-context-data", mergePatch: true, body: { a: 1 } },
  { name: "declareNoShowDisputed", call: () => declareNoShowDisputed({ bookingUuid: "b1" }), sends: "PATCH /bookings/b1/declare-no-show-disputed", body: {} },
  { name: "getAddonList", call: () => getAddonList(), sends: "GET /addons/list" },
  { name: "cancelBooking", call: () => cancelBooking({ bookingUuid: "b1", data: { reasonCode: "other", reasonMessage: "", origin: 8 } }), sends: "PUT /bookings/b1/cancel", body: { reasonCode: "other", reasonMessage: "", origin: 8 } },
  { name: "changeDateBooking", call: () => changeDateBooking({ bookingUuid: "b1", data: { changeDate: day, origin: 8 } }), sends: "PUT /bookings/b1/change-date", body: { changeDate: day, origin: 8 } },
  { name: "updateAddonsBooking", call: () => updateAddonsBooking({ bookingUuid: "b1", data: { addons: { 5: 2 }, persist: false } }), sends: "PUT /bookings/b1/addons", body: { addons: { 5: 2 }, persist: false } },
  { name: "shareBooking", call: () => shareBooking({ uuid: "b1", data: card }), sends: "POST /bookings/b1/share", body: card },
  // orders
  { name: "createCustomerOrder", call: () => createCustomerOrder({ data: order, apiToken }), sends: "POST /order", signedIn: true, body: order },
  { name: "createGuestOrder", call: () => createGuestOrder({ data: { ...order, ...guest } }), sends: "POST /order/guest", body: { ...order, ...guest } },
  { name: "getTemporaryOrder2", call: () => getTemporaryOrder2({ params: { ratePlanUuid: "r1", checkinDate: day, quantity: 2, addons: { 5: 1 } } }), sends: "GET /order/preview?ratePlanUuid=r1&checkinDate=2030-05-04&quantity=2&addons[5]=1" },
  { name: "updateBookingDetail", call: () => updateBookingDetail({ bookingUuid: "b1", data: choices }), sends: "PUT /order/b1", body: choices },
  { name: "requestBookingPayment", call: () => requestBookingPayment({ bookingUuid: "b1" }), sends: "POST /order/b1/payment-request", body: {} },
  { name: "confirmBooking", call: () => confirmBooking({ bookingUuid: "b1" }), sends: "POST /order/b1/confirm", body: {} },
  { name: "confirmSMSCodeBooking", call: () => confirmSMSCodeBooking({ bookingUuid: "b1", data: { confirmationCode: "1234" } }), sends: "POST /order/b1/confirm-sms", body: { confirmationCode: "1234" } },
  { name: "sendCustomerSurvey", call: () => sendCustomerSurvey({ orderUuid: "b1", data: { isReachable: true } }), sends: "PATCH /order/b1/customer-survey", body: { isReachable: true } },
  { name: "applyPromotionCode", call: () => applyPromotionCode({ bookingUuid: "b1", data: { promoCode: null } }), sends: "PUT /order/b1/promotion-code", body: { promoCode: null } },
  { name: "setAddonBooking", call: () => setAddonBooking({ bookingUuid: "b1", data: { addonId: "5", quantity: 0 } }), sends: "PUT /order/b1/addon", body: { addonId: "5", quantity: 0 } },
  { name: "stripeBookingCheckout", call: () => stripeBookingCheckout({ bookingUuid: "b1", userLanguage: "de", userCurrency: "CHF", data: { paymentIntentId: "pi" } }), sends: "POST /order/b1/stripe/checkout", body: { paymentIntentId: "pi" }, language: "de", currency: "CHF" },
  { name: "pciBookingCheckout", call: () => pciBookingCheckout({ bookingUuid: "b1", data: { pciToken: "t", cardType: null } }), sends: "POST /order/b1/pci/checkout", body: { pciToken: "t", cardType: null } },
  { name: "getOrderAdyenPaymentMethods", call: () => getOrderAdyenPaymentMethods({ bookingUuid: "b1" }), sends: "GET /order/b1/adyen/payment-methods" },
  { name: "getBookingAdyenConfig", call: () => getBookingAdyenConfig({ bookingUuid: "b1" }), sends: "GET /order/b1/adyen/config" },
  { name: "adyenBookingCheckout", call: () => adyenBookingCheckout({ bookingUuid: "b1", paymentRequest: { data: { a: 1 }, isValid: true } }), sends: "POST /order/b1/adyen/checkout", body: { data: { a: 1 }, isValid: true } },
  { name: "adyenBookingPaymentDetails", call: () => adyenBookingPaymentDetails({ bookingUuid: "b1", paymentRequest: { details: { b: 2 } } }), sends: "POST /order/b1/adyen/payment-details", body: { details: { b: 2 } } },
  // reviews
  { name: "getReservationReview", call: () => getReservationReview({ uuid: "v1" }), sends: "GET /reviews/v1" },
  { name: "addReservationReview", call: () => addReservationReview({ uuid: "v1", data: review }), sends: "POST /reviews/v1", body: review },
  { name: "addReservationReviewPromoterScore", call: () => addReservationReviewPromoterScore({ uuid: "v1", data: { score: 9 } }), sends: "POST /reviews/v1/promoter-score", body: { score: 9 } },
  { name: "addBookingReview", call: () => addBookingReview({ uuid: "v1", data: { a: 1 } }), sends: "PATCH /reviews/v1", mergePatch: true, body: { a: 1 } },
  // gift-cards
  { name: "createGiftCard", call: () => createGiftCard({ data: { a: 1 } }), sends: "POST /loyalty/gift-card", body: { a: 1 } },
  { name: "getGiftCard", call: () => getGiftCard({ uuid: "g1" }), sends: "GET /loyalty/gift-card/g1" },
  { name: "checkoutGiftCard", call: () => checkoutGiftCard({ uuid: "g1", data: { a: 1 } }), sends: "POST /loyalty/gift-card/g1/stripe/checkout", body: { a: 1 } },
  { name: "getGiftCardAdyenConfig", call: () => getGiftCardAdyenConfig({ giftcardUuid: "g1" }), sends: "GET /loyalty/gift-card/g1/adyen-config" },
  { name: "listGiftCardAdyenOnlinePaymentMethods", call: () => listGiftCardAdyenOnlinePaymentMethods({ uuid: "g1" }), sends: "GET /loyalty/gift-card/g1/adyen/online-payment-methods" },
  { name: "checkoutGiftCardAdyen", call: () => checkoutGiftCardAdyen({ uuid: "g1", paymentRequest: { a: 1 } }), sends: "POST /loyalty/gift-card/g1/adyen/checkout", body: { a: 1 } },
  { name: "sendGiftCardAdyenPaymentDetails", call: () => sendGiftCardAdyenPaymentDetails({ uuid: "g1", paymentRequest: { a: 1 } }), sends: "POST /loyalty/gift-card/g1/adyen/payment-details", body: { a: 1 } },
  { name: "getGiftCardDiscount", call: () => getGiftCardDiscount(), sends: "GET /loyalty/gift-card/discount" },
  { name: "listGiftCardDiscount", call: () => listGiftCardDiscount(), sends: "GET /loyalty/gift-card/discount" },
  // articles
  { name: "getArticle", call: () => getArticle({ slug: "terms-privacy", host, category: "zelmor" }), sends: "GET /articles/terms-privacy/hosts/www.brand.example/categories/zelmor?mode=" },
  { name: "listArticlesByHost", call: () => listArticlesByHost({ host, params: { page: -2 } }), sends: "GET /articles/hosts/www.brand.example?page=1" },
  { name: "listArticlesByHostAndIds", call: () => listArticlesByHostAndIds({ host, params: { ids: [4, 9] } }), sends: "GET /articles-list/www.brand.example?articlesIds=4,9" },
  { name: "listArticleSlugs", call: () => listArticleSlugs({ host }), sends: "GET /articles/all/hosts/www.brand.example" },
  { name: "listHomepageArticles", call: () => listHomepageArticles({ host }), sends: "GET /articles/homepage/www.brand.example" },
  // landing-pages
  { name: "getLandingPage", call: () => getLandingPage({ slug: "spa/paris", host, previewMode: true }), sends: "GET /landing-pages/spa/paris/hosts/www.brand.example?mode=preview" },
  { name: "listLandingPagesByHost", call: () => listLandingPagesByHost({ host, params: { page: 1 } }), sends: "GET /landing-pages/www.brand.example?page=1" },
  { name: "listArticleLandingPages", call: () => listArticleLandingPages({ hostname: host }), sends: "GET /landing-pages/articles/www.brand.example" },
  { name: "listArticleLandingPagesByHost", call: () => listArticleLandingPagesByHost({ host, params: { page: 1 } }), sends: "GET /landing-pages/articles/www.brand.example?page=1" },
  { name: "listFeaturedArticleLandingPages", call: () => listFeaturedArticleLandingPages({ hostname: host, params: { page: 1 } }), sends: "GET /landing-pages/articles-home/www.brand.example?page=1" },
  // feeds
  { name: "getHotelRssFeed", call: () => getHotelRssFeed({ params: { page: 1 } }), sends: "GET /hotel-page-rss-feed.xml?page=1", search: true },
  { name: "getLandingRssFeed", call: () => getLandingRssFeed({ params: {} }), sends: "GET /landing-page-rss-feed.xml", search: true },
  { name: "getProductAdsRssFeed", call: () => getProductAdsRssFeed({ params: {} }), sends: "GET /hotel-product-ads-feed.xml", search: true },
  { name: "getSearchRssFeed", call: () => getSearchRssFeed({ params: {} }), sends: "GET /search-page-rss-feed.xml", search: true },
];
