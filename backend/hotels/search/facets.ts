import type { Aggregation, SearchHotelAggregation } from "@/api/schemas/search";

import { accessesIncluded, roomAmenitiesOf } from "../equipment";
import type { Found } from "./filters";

/** Counts the hotels of each value, the most frequent first. */
function count(found: Found[], valuesOf: (item: Found) => Iterable<number | string>): Aggregation {
  const counts = new Map<number | string, number>();
  for (const item of found)
    for (const value of new Set(valuesOf(item))) counts.set(value, (counts.get(value) ?? 0) + 1);
  return {
    buckets: [...counts]
      .map(([key, doc_count]) => ({ key, doc_count }))
      .sort((a, b) => b.doc_count - a.doc_count),
  };
}

export function facetsOf(found: Found[], activeHotels: number): SearchHotelAggregation {
  return {
    stars: count(found, ({ hotel }) => [hotel.stars]),
    equipments: count(found, ({ hotel }) => hotel.amenities),
    assetEquipments: count(found, ({ hotel }) => roomAmenitiesOf(hotel)),
    addons: count(found, ({ hotel }) => hotel.addonCategories),
    offerType: count(found, ({ sales }) => sales.map(({ slot }) => slot.type)),
    offerThematics: { buckets: [] },
    lumivaleOfferThematics: count(found, ({ sales }) => {
      return sales.flatMap((sale) => (sale.family === "lumivale" ? sale.experience.themes : []));
    }),
    amenitiesAccessIncludedGroupIds: count(found, ({ hotel }) =>
      accessesIncluded(hotel).map(({ group }) => group.id),
    ),
    activeHotels: { buckets: [{ key: "active", doc_count: activeHotels }] },
    superFilters: count(found, ({ hotel }) => hotel.superFilters),
  };
}
