/** Which facilities a guest can ask to be included in the price, and under which headings. */
import type { AmenitiesAccessIncludedGroup } from "@/api/schemas/offerLists";

export interface IncludedCategory {
  name: string;
  groups: AmenitiesAccessIncludedGroup[];
}

/** A group without a category is never shown. */
export const getVisibleAmenitiesAccessIncludedGroups = (
  groups: readonly AmenitiesAccessIncludedGroup[],
  offered: readonly number[],
  chosen: readonly number[],
): AmenitiesAccessIncludedGroup[] =>
  groups
    .filter(({ id, category }) => category && (offered.includes(id) || chosen.includes(id)))
    .sort((one, other) => one.position - other.position);

/** In the order in which the categories first occur. */
export function groupAmenitiesAccessIncludedGroupsByCategory(
  groups: readonly AmenitiesAccessIncludedGroup[],
): IncludedCategory[] {
  const names = [...new Set(groups.map(({ category }) => category ?? ""))];
  return names.map((name) => ({ name, groups: groups.filter(({ category = "" }) => category === name) }));
}
