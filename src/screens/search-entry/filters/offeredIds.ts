/** Which values of a filter the results at hand offer. */
import type { SearchHotelAggregation } from "@/api/schemas/search";

const FACETS = [
  "amenitiesAccessIncludedGroupIds",
  "equipments",
  "assetEquipments",
  "addons",
  "superFilters",
] as const;

/** Nothing while no results are known. */
export const getOfferedIds = (
  aggregations: SearchHotelAggregation | undefined,
  facet: (typeof FACETS)[number],
): number[] | undefined => aggregations?.[facet]?.buckets?.map(({ key }) => Number(key));

export const offersNothing = (aggregations: SearchHotelAggregation): boolean =>
  FACETS.every((facet) => !getOfferedIds(aggregations, facet)?.length);

/** The rows of a table that are offered or chosen, first those that were chosen when the screen opened. */
export function getShownRows<Row extends { readonly id: number }>(
  table: readonly Row[],
  ids: { offered: readonly number[]; chosen: readonly number[]; chosenAtOpening: readonly number[] },
): Row[] {
  const candidates = new Set([...ids.offered, ...ids.chosen]);
  const first = new Set(ids.chosenAtOpening);
  return table.filter(({ id }) => candidates.has(id)).sort(sortSelectedFirst(first, ({ id }) => id));
}

/** For a stable sort: what is selected comes first, and each group keeps its order. */
export const sortSelectedFirst =
  <Item, Key>(selected: ReadonlySet<Key>, getKey: (item: Item) => Key) =>
  (one: Item, other: Item): number =>
    Number(selected.has(getKey(other))) - Number(selected.has(getKey(one)));
