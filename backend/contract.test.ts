/** @jest-environment node */
// What the app takes from the back end's answers must be what its schemas promise to the screens, whatever the language
// and currency.
import type { FastifyInstance } from "fastify";
import type { z } from "zod";

import { getArticleRequest } from "@/api/articles/getArticle";
import { listArticlesByHostRequest } from "@/api/articles/listArticlesByHost";
import { listArticlesByHostAndIdsRequest } from "@/api/articles/listArticlesByHostAndIds";
import { listArticleSlugsRequest } from "@/api/articles/listArticleSlugs";
import { listHomepageArticlesRequest } from "@/api/articles/listHomepageArticles";
import { canBookOfferRequest } from "@/api/bookings/canBookOffer";
import { getAddonListRequest } from "@/api/bookings/getAddonList";
import type { RequestDescriptor } from "@/api/clients";
import { listDaypassHotelsRequest } from "@/api/daypass/listDaypassHotels";
import { createGiftCardRequest } from "@/api/gift-cards/createGiftCard";
import { listGiftCardDiscountRequest } from "@/api/gift-cards/listGiftCardDiscount";
import { getHotelAddonsByCategoryRequest } from "@/api/hotels/getHotelAddonsByCategory";
import { getHotelBySlugRequest } from "@/api/hotels/getHotelBySlug";
import { listCrossSaleHotelRequest } from "@/api/hotels/listCrossSaleHotel";
import { listHomePageHotelsRequest } from "@/api/hotels/listHomePageHotels";
import { listHotelAddonCategoriesRequest } from "@/api/hotels/listHotelAddonCategories";
import { listHotelAssetEquipmentsRequest } from "@/api/hotels/listHotelAssetEquipments";
import { listHotelAvailabilitiesRequest } from "@/api/hotels/listHotelAvailabilities";
import { listHotelEquipmentsRequest } from "@/api/hotels/listHotelEquipments";
import { listHotelOffersRequest } from "@/api/hotels/listHotelOffers";
import { listHotelPhotosRequest } from "@/api/hotels/listHotelPhotos";
import { listHotelRatePlansRequest } from "@/api/hotels/listHotelRatePlans";
import { listHotelReviewsRequest } from "@/api/hotels/listHotelReviews";
import { listHotelsByIdRequest } from "@/api/hotels/listHotelsById";
import { listHotelTaxesAndFeesRequest } from "@/api/hotels/listHotelTaxesAndFees";
import { getLandingPageRequest } from "@/api/landing-pages/getLandingPage";
import { listArticleLandingPagesRequest } from "@/api/landing-pages/listArticleLandingPages";
import { listFeaturedArticleLandingPagesRequest } from "@/api/landing-pages/listFeaturedArticleLandingPages";
import { listLandingPagesByHostRequest } from "@/api/landing-pages/listLandingPagesByHost";
import { listAmenitiesAccessIncludedGroupsRequest } from "@/api/offers/listAmenitiesAccessIncludedGroups";
import { listLumivaleOfferFiltersRequest } from "@/api/offers/listLumivaleOfferFilters";
import { listLumivaleOffersByIdRequest } from "@/api/offers/listLumivaleOffersById";
import { listLumivaleOffersBySlugRequest } from "@/api/offers/listLumivaleOffersBySlug";
import { listLumivaleOfferThematicsRequest } from "@/api/offers/listLumivaleOfferThematics";
import { listOfferAddonsRequest } from "@/api/offers/listOfferAddons";
import { listOfferThematicsRequest } from "@/api/offers/listOfferThematics";
import { getTemporaryOrder2Request } from "@/api/orders/getTemporaryOrder2";
import { TunnelBookingDTOSchema } from "@/api/schemas/booking";
import * as bookings from "@/api/schemas/bookings";
import * as content from "@/api/schemas/content";
import * as giftCards from "@/api/schemas/giftCards";
import { HotelDTOSchema } from "@/api/schemas/hotel";
import { HotelCardDTOSchema } from "@/api/schemas/hotelCard";
import * as hotelPages from "@/api/schemas/hotelPage";
import * as offerLists from "@/api/schemas/offerLists";
import * as places from "@/api/schemas/places";
import * as search from "@/api/schemas/search";
import * as users from "@/api/schemas/users";
import { countListHotelRequest } from "@/api/search/countListHotel";
import { getAutocompleteRequest } from "@/api/search/getAutocomplete";
import { getAutocompleteMakeSearchUrlRequest } from "@/api/search/getAutocompleteMakeSearchUrl";
import { getHotelCardRequest } from "@/api/search/getHotelCard";
import { listHotelMarkersRequest } from "@/api/search/listHotelMarkers";
import { listHotelsRequest } from "@/api/search/listHotels";
import { listTopCitiesByHostRequest } from "@/api/search/listTopCitiesByHost";
import { soundAnswer } from "@/api/soundAnswer";
import { checkActiveUserBookingRequest } from "@/api/users/checkActiveUserBooking";
import { listOfflineUserFavoritesRequest } from "@/api/users/listOfflineUserFavorites";
import { listUserBookingsRequest } from "@/api/users/listUserBookings";
import { listUserFavoritesRequest } from "@/api/users/listUserFavorites";
import { loginUserRequest } from "@/api/users/loginUser";
import { meRequest } from "@/api/users/me";

import { SEED_PASSWORD } from "./seed";
import { createBackend } from "./server";
import { Caller } from "./testing/caller";
import { someOffer, type SomeOffer } from "./testing/someOffer";

interface World {
  offer: SomeOffer;
  id: number;
  apiToken: string;
  /** A place that the autocomplete found. */
  placeId: string;
}
type Row = [name: string, schema: z.ZodType, request: (world: World) => RequestDescriptor];

const host = "www.zelmor.example";
const paris = { placeSlug: "france/ile-de-france/paris" };
const username = "camille@zelmor.example";

// prettier-ignore
const ROWS: Row[] = [
  ["sign-in", users.LoginUserOutputSchema, () => loginUserRequest({ data: { username, password: SEED_PASSWORD } })],
  ["profile", users.MeOutputSchema, ({ id, apiToken }) => meRequest({ id, apiToken })],
  ["bookings", users.ListUserBookingsOutputSchema, ({ apiToken }) => listUserBookingsRequest({ apiToken, params: { limit: 100 } })],
  ["active orders", users.CheckActiveUserBookingOutputSchema, ({ apiToken }) => checkActiveUserBookingRequest({ apiToken })],
  ["favourites", users.ListUserFavoritesOutputSchema, ({ apiToken }) => listUserFavoritesRequest({ apiToken, params: { page: 1, limit: 10 } })],
  ["favourites, signed out", users.ListOfflineUserFavoritesOutputSchema, ({ offer }) => listOfflineUserFavoritesRequest({ params: { hotelIds: [offer.hotel.id], page: 1, limit: 10 } })],
  ["can book", bookings.CanBookOfferOutputSchema, ({ offer }) => canBookOfferRequest({ offerId: offer.ratePlanId, params: { checkinDate: offer.checkinDate } })],
  ["order preview", TunnelBookingDTOSchema, ({ offer }) => getTemporaryOrder2Request({ params: { ratePlanUuid: offer.ratePlanId, checkinDate: offer.checkinDate } })],
  ["add-on catalogue", bookings.AddonListItemDTOSchema.array(), () => getAddonListRequest()],
  ["gift card", giftCards.CreateGiftCardOutputSchema, () => createGiftCardRequest({ data: {} })],
  ["gift-card discounts", giftCards.ListGiftCardDiscountOutputSchema, () => listGiftCardDiscountRequest()],
  ["terms", content.GetArticleOutputSchema, () => getArticleRequest({ slug: "terms-privacy", host, category: "zelmor" })],
  ["articles", content.ListArticlesByHostOutputSchema, () => listArticlesByHostRequest({ host, params: { page: 1 } })],
  ["articles by id", content.ListArticlesByHostAndIdsOutputSchema, () => listArticlesByHostAndIdsRequest({ host, params: { ids: [11, 12] } })],
  ["article slugs", content.ListArticleSlugsOutputSchema, () => listArticleSlugsRequest({ host })],
  ["home-page articles", content.ListHomepageArticlesOutputSchema, () => listHomepageArticlesRequest({ host })],
  ["landing page", content.GetLandingPageOutputSchema, () => getLandingPageRequest({ slug: "an-afternoon-by-the-pool", host })],
  ["landing pages", content.ListLandingPagesByHostOutputSchema, () => listLandingPagesByHostRequest({ host, params: {} })],
  ["article landing pages", content.ListArticleLandingPagesOutputSchema, () => listArticleLandingPagesRequest({ hostname: host })],
  ["featured landing pages", content.ListFeaturedArticleLandingPagesOutputSchema, () => listFeaturedArticleLandingPagesRequest({ hostname: host, params: {} })],
  ["hotel", HotelDTOSchema, ({ offer }) => getHotelBySlugRequest({ slug: offer.hotel.slug })],
  ["rate plans", hotelPages.ListHotelRatePlansOutputSchema, ({ offer }) => listHotelRatePlansRequest({ id: offer.hotel.id, params: { checkinDate: offer.checkinDate } })],
  ["offers", hotelPages.ListHotelOffersOutputSchema, ({ offer }) => listHotelOffersRequest({ id: offer.hotel.id, params: { checkinDate: offer.checkinDate } })],
  ["calendar", hotelPages.ListHotelAvailabilitiesOutputSchema, ({ offer }) => listHotelAvailabilitiesRequest({ id: offer.hotel.id, params: { offerId: offer.ratePlanId, withPrice: true } })],
  ["add-on categories", hotelPages.ListHotelAddonCategoriesOutputSchema, ({ offer }) => listHotelAddonCategoriesRequest({ id: offer.hotel.id })],
  ["add-ons of a category", hotelPages.GetHotelAddonsByCategoryOutputSchema, ({ offer }) => getHotelAddonsByCategoryRequest({ hotelId: offer.hotel.id, categoryId: 6 })],
  ["hotel reviews", hotelPages.ListHotelReviewsOutputSchema, ({ offer }) => listHotelReviewsRequest({ id: offer.hotel.id, params: { page: 1 } })],
  ["hotel taxes", hotelPages.ListHotelTaxesAndFeesOutputSchema, ({ offer }) => listHotelTaxesAndFeesRequest({ id: offer.hotel.id, params: { checkinDate: offer.checkinDate } })],
  ["hotel photos", hotelPages.ListHotelPhotosOutputSchema, ({ offer }) => listHotelPhotosRequest({ id: offer.hotel.id })],
  ["hotel equipment", hotelPages.ListHotelEquipmentsOutputSchema, () => listHotelEquipmentsRequest()],
  ["room equipment", hotelPages.ListHotelAssetEquipmentsOutputSchema, () => listHotelAssetEquipmentsRequest()],
  ["cross-sale", hotelPages.ListCrossSaleHotelOutputSchema, ({ offer }) => listCrossSaleHotelRequest({ params: { hotelIdToExcludeForNearestSearch: [offer.hotel.id] } })],
  ["home-page hotels", hotelPages.ListHomePageHotelsOutputSchema, () => listHomePageHotelsRequest({})],
  ["hotels by id", search.ListHotelsByIdOutputSchema, ({ offer }) => listHotelsByIdRequest({ ids: [offer.hotel.id] })],
  ["search", search.ListHotelsOutputSchema, ({ offer }) => listHotelsRequest({ params: { ...paris, checkinDate: offer.checkinDate, page: 1, maxResult: 30 } })],
  ["markers", search.ListHotelMarkersOutputSchema, ({ offer }) => listHotelMarkersRequest({ params: { ...paris, checkinDate: offer.checkinDate } })],
  ["count", search.CountListHotelOutputSchema, ({ offer }) => countListHotelRequest({ params: { ...paris, checkinDate: offer.checkinDate } })],
  ["hotel card", HotelCardDTOSchema, ({ offer }) => getHotelCardRequest({ id: offer.hotel.id, params: { checkinDate: offer.checkinDate } })],
  ["autocomplete", places.GetAutocompleteOutputSchema, () => getAutocompleteRequest({ data: { searchQuery: "par" } })],
  ["autocomplete address", places.GetAutocompleteMakeSearchUrlOutputSchema, ({ placeId }) => getAutocompleteMakeSearchUrlRequest({ data: { placeId } })],
  ["top cities", places.GetTopCitiesByHostOutputSchema, () => listTopCitiesByHostRequest({ host })],
  ["included amenities", offerLists.ListAmenitiesAccessIncludedGroupsOutputSchema, () => listAmenitiesAccessIncludedGroupsRequest()],
  ["Lumivale offers", offerLists.ListLumivaleOffersBySlugOutputSchema, ({ offer }) => listLumivaleOffersBySlugRequest({ params: { ...paris, checkinDate: offer.checkinDate, page: 1 } })],
  ["Lumivale offers by id", offerLists.ListLumivaleOffersByIdOutputSchema, () => listLumivaleOffersByIdRequest({ params: {} })],
  ["Lumivale facet", offerLists.ListLumivaleOfferFiltersOutputSchema, ({ offer }) => listLumivaleOfferFiltersRequest({ params: { ...paris, checkinDate: offer.checkinDate } })],
  ["Lumivale themes", offerLists.ListLumivaleOfferThematicsOutputSchema, () => listLumivaleOfferThematicsRequest()],
  ["offer themes", offerLists.ListOfferThematicsOutputSchema, () => listOfferThematicsRequest()],
  ["add-ons of an offer", offerLists.ListOfferAddonsOutputSchema, ({ offer }) => listOfferAddonsRequest({ offerId: offer.ratePlanId, params: { checkinDate: offer.checkinDate } })],
  ["day passes", offerLists.ListDaypassHotelsOutputSchema, () => listDaypassHotelsRequest({ params: {} })],
];

let app: FastifyInstance;
let caller: Caller;
let world: World;

beforeAll(async () => {
  app = await createBackend();
  caller = new Caller(app);
  const { other } = await caller.get<places.GetAutocompleteOutput>(
    getAutocompleteRequest({ data: { searchQuery: "par" } }),
  );
  const placeId = other[0]!.geohash;
  world = { offer: someOffer({ city: "london" }), placeId, ...(await caller.signIn(username)) };
});
afterAll(() => app.close());

describe.each([
  ["English in euros", "en", "EUR"],
  ["French in pounds", "fr", "GBP"],
  ["Korean in won", "ko", "KRW"],
])("%s", (_name, language, currency) => {
  test.each(ROWS)("%s", async (_row, schema, request) => {
    const there = caller.with({ "x-zelmor-language": language, "x-zelmor-currency": currency });
    expect(schema.safeParse(soundAnswer(await there.get(request(world)))).error).toBeUndefined();
  });
});
