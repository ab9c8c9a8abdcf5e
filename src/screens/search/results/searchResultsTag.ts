import type { ListHotelsOutput } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import { getUserCurrentTime } from "@/i18n/dates";
import type { SearchActionTag } from "@/stores/useActionSearchTagStore";

interface TagInputs {
  action: SearchActionTag;
  /** With the filters that stand beside the record. */
  filters: SearchParams;
  results: ListHotelsOutput;
  pagesCount: number;
  newFilters: string[];
  now: Date;
}

/** What the search-results event tells. Answers aren't checked against their schema: parts may be missing. */
export function toSearchResultsTag({ action, filters, results, pagesCount, newFilters, now }: TagInputs) {
  const { filtersData, pagination, aggregations, hotels = [] } = results;
  return {
    search_string: filtersData?.selectedAddress,
    search_type: filtersData?.poiType === "airport" ? "AIRP" : "DEFAULT",
    date_a: filters.checkinDate,
    bounding_box: filtersData?.boundingBox,
    applied_filters: { ...filters, userCurrentTime: getUserCurrentTime(filters, now) },
    applied_sort: filters.sort,
    hotel_ids: hotels.map(({ id }) => id),
    hotels: hotels.map((hotel) => ({
      id: hotel.id,
      price: hotel.pricingInformation?.minimumOfferPrice,
      currency: hotel.pricingInformation?.minimumOfferPrice?.currency,
      hotel_scores: hotel.starRating,
      hotel_rating_count: hotel.review?.count,
      timeslots: hotel.offerAvailabilities?.timeslots,
    })),
    page: pagesCount,
    last_page: pagination?.lastPage,
    sort_method: results.sortMethod,
    sort_method_version: results.sortMethodVersion,
    results_count: pagination?.total || 0,
    active_hotel_count: aggregations?.activeHotels?.buckets?.[0]?.doc_count ?? 0,
    action,
    placeSlug: filters.placeSlug,
    response_duration: results.response_duration,
    new_filters: newFilters,
  };
}
