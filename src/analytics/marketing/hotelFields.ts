/** What the marketing events tell of a hotel. */
import type { PriceDTO } from "@/api/schemas/values";
import { useUserStore } from "@/stores/useUserStore";

/** A hotel page's record or a hotel card's. */
export interface TaggedHotel {
  id: number;
  name: string;
  slug: string;
  city: string;
  starRating: number;
  review?: { globalAverageRating: number; count: number };
  /** Cards have none. */
  countrySlug?: string;
  bookingFeesCollector?: string;
  searchContextPrepaymentType?: string;
  pricingInformation?: { minimumOfferPrice?: PriceDTO | null };
}

interface TaggedAddon {
  shortName?: string;
  label: string;
  unitPrice?: PriceDTO;
  category?: string;
}

interface TaggedOffers {
  offers?: { thematics?: number[]; addons?: TaggedAddon[] }[];
  timeslots?: unknown[] | null;
}

/** What the hotel offers on the chosen date. */
export interface TaggedAvailabilities {
  offerAvailabilities?: TaggedOffers | null;
  offerLumivaleAvailabilities?: TaggedOffers | null;
  nextLumivaleAvailabilities?: unknown;
}

/** The currency belongs to the price that is sent beside it; the guest's own stands where there is none. */
export const currencyOf = (price: PriceDTO | null | undefined): string =>
  price?.currency ?? useUserStore.getState().currency;

/** "hotel" collects at the desk; absent when the record doesn't say who collects. */
export const isPrepayment = (bookingFeesCollector: string | undefined): boolean | undefined =>
  bookingFeesCollector === undefined ? undefined : bookingFeesCollector !== "hotel";

export const thematicIds = (availabilities?: TaggedAvailabilities): number[] =>
  availabilities?.offerAvailabilities?.offers?.flatMap(({ thematics }) => thematics ?? []) ?? [];

export const isLumivale = (availabilities?: TaggedAvailabilities): boolean =>
  Boolean(availabilities?.offerLumivaleAvailabilities && !availabilities.nextLumivaleAvailabilities);

export function offeredAddons(availabilities?: TaggedAvailabilities) {
  if (!availabilities) return undefined;
  const { offerAvailabilities, offerLumivaleAvailabilities } = availabilities;
  return [offerAvailabilities, offerLumivaleAvailabilities]
    .flatMap((group) => group?.offers ?? [])
    .flatMap(({ addons }) => addons ?? [])
    .map(({ shortName, label, unitPrice, category }) => ({
      name: shortName || label,
      price: unitPrice,
      categoryId: category,
    }));
}

export function distinctTimeslotsCount(availabilities?: TaggedAvailabilities): number | undefined {
  if (!availabilities) return undefined;
  const { offerAvailabilities, offerLumivaleAvailabilities } = availabilities;
  return (
    (offerAvailabilities?.timeslots?.length ?? 0) + (offerLumivaleAvailabilities?.timeslots?.length ?? 0)
  );
}

/** `price` is the one that the tag sends as `af_price`. */
export const hotelFields = (
  hotel: TaggedHotel,
  availabilities: TaggedAvailabilities | undefined,
  price: PriceDTO | null | undefined,
) => ({
  af_currency: currencyOf(price),
  af_content_id: hotel.id,
  af_content: hotel.name,
  af_hotel_score: hotel.review?.globalAverageRating,
  af_city: hotel.city,
  af_country: hotel.countrySlug ?? "",
  hotel_ratings_count: hotel.review?.count,
  hotel_score_details: hotel.review,
  hotel_stars: hotel.starRating,
  is_prepayment: isPrepayment(hotel.bookingFeesCollector),
  is_online_payment_available: hotel.searchContextPrepaymentType === "full",
  thematics_ids: thematicIds(availabilities),
  hotel_slug: hotel.slug,
  is_lumivale: isLumivale(availabilities),
  add_ons: offeredAddons(availabilities),
});
