import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getPriceAsNumber } from "@/i18n/money";
import { engagement } from "@/platform/engagement";
import { isBrazeInitialized } from "@/vendors/engagement/braze";

import {
  cancellationPayload,
  checkoutPayload,
  purchasePayload,
  type CheckoutTag,
  type PurchaseTag,
  type TaggedOffer,
} from "./bookingPayloads";
import { EventName } from "./eventNames";
import {
  distinctTimeslotsCount,
  hotelFields,
  type TaggedAvailabilities,
  type TaggedHotel,
} from "./hotelFields";
import { logTagError, stripAfEventAndAttributeNames, type TagPayload } from "./sendEvent";
import {
  addToWishlistTag,
  cancelledTag,
  checkoutUpdateTag,
  completedRegistrationTag,
  confirmationPageBookingReasonTag,
  contentViewTag,
  engineSearchTag,
  errorTag,
  hotelCardClickTag,
  initiatedCheckoutTag,
  loginTag,
  purchaseTag,
  rateTag,
  searchResultsTag,
  shareTag,
  tunnelBlacklistWarningDisplayTag,
  tunnelBlacklistWarningViewTag,
} from "./tags";

export interface EngineSearchTag {
  search_term: string;
  /** As "around_me" or "hotel". */
  selected_suggestion_type: string;
  selected_date: string;
  suggestion_index: number;
  /** What the guest typed. */
  query: string;
  origin: string;
  amenitiesAccessIncludedGroupIds?: (number | string)[];
}

export interface RateTag {
  ratingValue: number;
  reviewId: number | string;
  hotelId: number;
  hotelSlug: string;
}

/**
 * The marketing tags of a screen, about the hotel, its availabilities and the offer that it shows. No sender ever
 * fails or needs to be waited for; one that lacks its hotel or offer sends nothing.
 */
export function useTaggingPlan(
  hotel?: TaggedHotel,
  availabilities?: TaggedAvailabilities,
  offer?: TaggedOffer,
) {
  // The senders stay the same while the screen shows the same, so that a list can hand them to its rows.
  "use memo";
  return createTaggingPlan(hotel, availabilities, offer);
}

/** For code outside components. */
export function createTaggingPlan(
  hotel?: TaggedHotel,
  availabilities?: TaggedAvailabilities,
  offer?: TaggedOffer,
) {
  function hotelPayload() {
    if (!hotel) return undefined;
    const price = hotel.pricingInformation?.minimumOfferPrice;
    return { ...hotelFields(hotel, availabilities, price), af_price: getPriceAsNumber(price) };
  }

  return {
    sendShareTag: () =>
      send(shareTag, () => {
        const fields = hotelPayload();
        return (
          fields && {
            content_id: fields.af_content_id,
            content: fields.af_content,
            city: fields.af_city,
            country: fields.af_country,
            hotel_score: fields.hotel_stars,
            hotel_ratings_count: fields.hotel_ratings_count,
            hotel_score_details: fields.hotel_score_details,
            origin: "hotel_page",
          }
        );
      }),
    /** A screenshot alone doesn't start the engagement service. */
    sendScreenshotDetailHotelBrazeTag: () =>
      send(
        async (payload) => {
          const tag = { eventName: EventName.ScreenshotDetailHotel, input: payload };
          const { eventName, input } = stripAfEventAndAttributeNames(tag);
          engagement.logEvent(eventName, input);
        },
        () => (isBrazeInitialized() ? hotelPayload() : undefined),
      ),
    sendContentViewTag: (resultsCount: number, hasDurationOverride: boolean) =>
      send(contentViewTag, () => {
        const fields = hotelPayload();
        return (
          fields && {
            ...fields,
            af_suggested_hotels: [1],
            results_count: resultsCount,
            distinct_timeslots_count: distinctTimeslotsCount(availabilities),
            has_duration_override: hasDurationOverride,
          }
        );
      }),
    /** A plan without a hotel sends the payload as it is. */
    sendAddToWishlistTag: (payload?: TagPayload) => send(addToWishlistTag, () => hotelPayload() ?? payload),

    sendInitiatedCheckoutTag: (tag: CheckoutTag) =>
      send(initiatedCheckoutTag, () => {
        const { booking } = tag;
        if (!hotel || !offer || !booking) return undefined;
        return checkoutPayload({ hotel, availabilities, offer }, { ...tag, booking });
      }),
    sendPurchaseTag: (tag: PurchaseTag) =>
      send(purchaseTag, () =>
        hotel && offer ? purchasePayload({ hotel, availabilities, offer }, tag) : undefined,
      ),
    sendCancelledTag: (booking: TunnelBookingDTO) =>
      send(cancelledTag, () => cancellationPayload(booking, availabilities)),

    sendCompletedRegistrationTag: (method: string) =>
      completedRegistrationTag({ registration_method: method }),
    sendLoginTag: (method: string) => loginTag({ login_method: method }),
    sendRateTag: ({ ratingValue, reviewId, hotelId, hotelSlug }: RateTag) =>
      rateTag({
        af_rating_value: ratingValue,
        af_content_id: hotelId,
        review_id: reviewId,
        hotel_slug: hotelSlug,
      }),
    sendEngineSearchTag: (tag: EngineSearchTag) => engineSearchTag(tag),

    // To product analytics alone. The screen says how the payload is built, so that it is built under guard.
    sendHotelCardClickTag: builtBy(hotelCardClickTag),
    sendTunnelBlacklistWarningDisplayTag: builtBy(tunnelBlacklistWarningDisplayTag),
    sendTunnelBlacklistWarningViewTag: builtBy(tunnelBlacklistWarningViewTag),
    sendConfirmationPageBookingReasonTag: builtBy(confirmationPageBookingReasonTag),
    sendCheckoutUpdateTag: builtBy(checkoutUpdateTag),
    sendSearchResultsTag: builtBy(searchResultsTag),
    sendErrorTag: builtBy(errorTag),
  };
}

type Tag = (payload: TagPayload) => Promise<void>;
type BuildPayload = () => TagPayload | undefined;

const builtBy = (tag: Tag) => (buildPayload: BuildPayload) => send(tag, buildPayload);

/** A payload that can't be built, because the server left out a field, loses its tag and nothing else. */
async function send(tag: Tag, buildPayload: BuildPayload) {
  try {
    const payload = buildPayload();
    if (payload) await tag(payload);
  } catch (error) {
    logTagError(error);
  }
}
