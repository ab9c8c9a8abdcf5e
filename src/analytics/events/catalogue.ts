/**
 * What guests do, as app analytics knows it: one log function and its event a line. Dashboards rely on the names, odd
 * spellings included, and some functions have no caller yet.
 */
import { event, eventAbout, eventWith, tunnelEvent, tunnelEventWith } from "./logEvent";
import type {
  AddonsView,
  BookingLookup,
  BookingView,
  CheckoutStart,
  Failure,
  HotelPageView,
  LoginAttempt,
  PopularDestination,
  ProfileEdit,
  Registration,
} from "./payloads";

// General
export const logBackButtonEvent = event("back_button");
export const logLogin = eventWith("login");
export const logAddToWishlist = eventWith("add_to_wishlist");

// Onboarding and permissions
export const logOnboardingReinsurances = event("onboarding_reinsurances");
export const logOnboardingLocation = event("onboarding_location");
export const logLocationCta = event("permissionLocation_cta");
export const logLocationNextButton = event("permissionLocation_nextButton");
export const logOnboardingOptinPush = event("onboarding_optin_push");
export const logOptinPushCta = event("permissionOptinPush_cta");
export const logOptinPushNextButton = event("permissionOptinPush_nextButton");

// Update prompt
export const logDeprecatedAppView = event("deprecatedApp_view");
export const logDeprecatedAppUpdateButton = event("deprecatedApp_updateButton");
export const logDeprecatedAppCancelButton = event("deprecatedApp_cancelButton");

// Search
export const logSearchView = eventWith("search_view");
export const logSearchDestinationBar = event("search_destinationBar");
export const logSearchDestinationPopular = eventWith<PopularDestination>("search_destinationPopular", {
  isRepeated: false,
});
export const logSearchDestinationBarUserInput = eventAbout("search_destinationBar_userInput", "textInput");
export const logSearchDestinationBarSelection = eventWith("search_destinationBar_userSelection");
export const logSearchDestinationBarAroundMe = event("search_destinationBar_aroundMe");
export const logSearchAddToFavorites = eventAbout("search_addToFavorites", "hotelId");
export const logSearchRemoveFromFavorites = eventAbout("search_removeFromFavorites", "hotelId");
export const logSearchHotelSelect = eventAbout("search_hotelSelect", "hotelId");
export const logSearchListIcon = event("search_listIcon");
export const logSearchPinSelect = eventAbout("search_pinSelect", "hotelId");
export const logSearchReloadInArea = event("search_reloadInArea");
export const logSearchDate = event("search_when");
export const logSearchWhenTimeOfArrival = event("search_when_timeOfArrival");
export const logSearchWhenDuration = event("search_when_duration");
export const logSearchWhenDate = event("search_when_date");
export const logSearchWhenSubmit = eventWith("search_when_submit");
export const logSearchWhenClose = event("search_when_close");
export const logSearchFilter = event("search_filter");
export const logSearchFilterSortBy = event("search_filter_sortBy");
export const logSearchFilterTimeOfArrival = event("search_filter_timeOfArrival");
export const logSearchFilterDuration = event("search_filter_duration");
export const logSearchFilterPrice = event("search_filter_price");
export const logSearchFilterStars = event("search_filter_stars");
export const logSearchFilterEquipments = event("search_filter_equipments");
export const logSearchFilterAmenitiesSeeMore = event("search_filter_amenitiesSeeMore");
export const logSearchFilterAddons = event("search_filter_addons");
export const logSearchFilterInstantConfirmation = event("search_filter_instantConfirmation");
export const logSearchFilterNoPrepayment = event("search_filter_noPrepayment");
export const logSearchFilterPoolAccess = event("search_filter_poolAccessIncluded");
export const logSearchFilterSubmit = eventWith("search_filter_submit");
export const logSearchFilterClose = event("search_filter_close");
export const logSearchFilterReset = event("search_filter_reset");

// Tab bar
export const logBottomTabSearch = event("bottomTab_search");
export const logBottomTabMyReservations = event("bottomTab_myReservations");
export const logBottomTabFavorites = event("bottomTab_favorites");
export const logBottomTabProfile = event("bottomTab_profile");

// Profile
export const logProfileSelectLanguage = eventAbout("profile_selectLanguage", "selectedLanguage");
export const logProfileSelectCurrency = eventAbout("profile_selectCurrency", "selectedCurrency");
export const logProfileLogin = event("profile_login");
export const logProfileCreateAccount = event("profile_createAccount");
export const logProfileConcept = event("profile_concept");
export const logProfileHelp = event("profile_help");
export const logProfileHelpChangeLocale = eventAbout("profile_help_changeLocale", "selectedLocale");
export const logProfileHelpCall = event("profile_help_call");
export const logProfileHelpEmail = event("profile_help_email");
export const logProfileHelpFaq = event("profile_help_faq");
export const logProfileShare = event("profile_share");
export const logProfileRate = event("profile_rateApp");
export const logProfileLegalNotice = event("profile_legalNotice");
export const logProfileLogout = event("profile_logOut");
export const logProfileSeeMyProfile = event("profile_seeMyProfile");
export const logProfileSeeMyProfileEdit = event("profile_seeMyProfile_edit");
export const logProfileSeeMyProfileValidate = eventWith<ProfileEdit>("profile_seeMyProfile_validate");
export const logProfileSeeMyProfileChangePassword = event("profile_seeMyProfile_changePassword");
export const logProfileSeeMyProfileChangePasswordCta = eventWith<Failure>(
  "profile_seeMyProfile_changePassword_cta",
);
export const logProfileLoginAttempt = eventWith<LoginAttempt>("profile_login_attempt");
export const logProfileLoginForgotPassword = event("profile_login_forgotPassword");
export const logProfileLoginForgotPasswordCta = eventWith<LoginAttempt>("profile_login_forgotPassword_cta");
export const logProfileCreateAccountAttempt = eventWith<Registration>("profile_createAccount_attempt");

// Favourites
export const logFavoritesRemoveFavorite = eventAbout("favorites_removeFavorite", "hotelId");
export const logFavoritesStartSearch = event("favorites_startSearch");

// Reservations
export const logReservationsNotLoggedConsultAttempt = eventWith<BookingLookup>(
  "reservations_notLoggedIn_consultAttempt",
);
export const logReservationsNotLoggedLoginAttempt = eventWith("reservations_notLoggedIn_loginAttempt");
export const logReservationsLoggedInConsult = eventWith<BookingView>("reservations_loggedIn_consult");
export const logReservationsConsultDetails = event("reservations_consult_details");
export const logReservationsConsultDetailsBookAgain = event("reservations_consult_details_bookAgain");
export const logReservationsConsultBookAgain = event("reservations_consult_bookAgain");
export const logReservationsConsultItinerary = event("reservations_consult_itinerary");

// Hotel page
export const logHotelPageView = eventWith<HotelPageView>("hotelPage_view");
export const logHotelPageBack = event("hotelPage_back");
export const logHotelPageShare = event("hotelPage_share");
export const logHotelPageStickyMenu = event("hotelPage_stickyMenu");
export const logHotelPageReviewAnchor = event("hotelPage_reviewAnchor");
export const logHotelPageAddToFavorites = event("hotelPage_addToFavorites");
export const logHotelPageChangeImage = event("hotelPage_changeImage");
export const logHotelPageReinsurances = event("hotelPage_reinsurances");
export const logHotelPageCalendar = event("hotelPage_calendar");
export const logHotelPageOfferDetails = event("hotelPage_offerDetails");
export const logHotelPageOfferDetailsClose = event("hotelPage_offerDetails_close");
export const logHotelPageOfferDetailsCalendar = event("hotelPage_offerDetails_calendar");
export const logHotelPageSeeAllAddons = event("hotelPage_seeAllAddons");
export const logHotelPageSeeAllConditions = event("hotelPage_seeAllConditions");
export const logHotelPageSeeAllEquipments = event("hotelPage_seeAllEquipments");
export const logHotelPageSeeAllDescription = event("hotelPage_seeAllDescription");
export const logHotelPagePhoneNumber = event("hotelPage_phoneNumber");
export const logHotelPageItinerary = event("hotelPage_itinerary");
export const logHotelPageRatingViewMore = event("hotelPage_ratingViewMore");
export const logHotelPageSeeAllRating = event("hotelPage_seeAllRatings");
export const logHotelPageRatingsLoadMore = event("hotelPage_ratings_loadMore");
export const logHotelPageRatingsClose = event("hotelPage_ratings_close");

// Booking tunnel
export const logTunnelInitiatedCheckout = tunnelEventWith<CheckoutStart>("tunnel_initiatedCheckout");
export const logTunnelIdentificationCreateAccountView = tunnelEvent("tunnel_iden_createAcc_view");
export const logTunnelIdentificationCreateAccountBack = tunnelEvent("tunnel_iden_createAcc_back");
export const logTunnelIdentificationCreateAccountSignUp = tunnelEvent("tunnel_iden_createAcc_signUp");
export const logTunnelIdentificationCreateAccountLogin = tunnelEvent("tunnel_iden_createAcc_login");
export const logTunnelIdentificationLoginView = tunnelEvent("tunnel_iden_login_view");
export const logTunnelIdentificationLoginForgotMyPassword = tunnelEvent("tunnel_iden_login_forgotMyPassword");
export const logTunnelIdentificationLoginLogin = tunnelEvent("tunnel_iden_login_login");
export const logTunnelIdentificationCreateAccountContinueWithoutAccount = tunnelEvent(
  "tunnel_iden_createAcc_continueWithoutAcc",
);
export const logTunnelIdentificationContinueWithoutAccountView = tunnelEvent(
  "tunnel_iden_continueWithoutAcc_view",
);
export const logTunnelIdentificationContinueWithoutAccountContinue = tunnelEvent(
  "tunnel_iden_continueWithoutAcc_continue",
);
export const logTunnelAddonsView = tunnelEventWith<AddonsView>("tunnel_addons_view");
export const logTunnelAddonsBack = tunnelEvent("tunnel_addons_back");
export const logTunnelAddonsAdd = tunnelEvent("tunnel_addons_add");
export const logTunnelAddonsQuantityUpdate = tunnelEvent("tunnel_addons_quantityUpdate");
export const logTunnelAddonsContinue = tunnelEvent("tunnel_addons_continue");
export const logTunnelSpecialRequestView = tunnelEvent("tunnel_specialRequest_view");
export const logTunnelSpecialRequestBack = tunnelEvent("tunnel_specialRequest_back");
export const logTunnelSpecialRequestArrivalTime = tunnelEvent("tunnel_specialRequest_arrivalTime");
export const logTunnelSpecialRequestYourRequest = tunnelEvent("tunnel_specialRequest_yourRequest");
export const logTunnelConfirmationView = tunnelEvent("tunnel_confirmation_view");
export const logTunnelConfirmationSendSms = tunnelEvent("tunnel_confirmation_sendSms");
export const logTunnelConfirmationAddToCalendar = tunnelEvent("tunnel_confirmation_addToCalendar");
export const logTunnelConfirmationReturnToHotel = tunnelEvent("tunnel_confirmation_returnToHotel");
export const logTunnelConfirmationQuit = tunnelEvent("tunnel_confirmation_quit");
