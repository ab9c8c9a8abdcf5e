import type { AmenitiesAccessIncludedGroup } from "@/api/schemas/offerLists";
import { SUPER_FILTERS } from "@/constants/superFilters";

import { getAddonGroups, splitAddonGroups } from "./addonGroups";
import { handleScoringActions } from "./handleScoringActions";
import {
  getVisibleAmenitiesAccessIncludedGroups,
  groupAmenitiesAccessIncludedGroupsByCategory,
} from "./includedGroups";
import { getOfferedIds, getShownRows } from "./offeredIds";

test.each([
  ["in the table's order, without unknown ones", [1, 17, 4], [], [], [17, 1]],
  ["those chosen at the opening first", [17, 1, 3], [3], [3], [3, 17, 1]],
  ["chosen since then: they stay in place", [17, 1, 3], [3], [], [17, 1, 3]],
  ["chosen and no longer offered", [1], [9], [], [1, 9]],
])("shows super filters %s", (_case, offered, chosen, chosenAtOpening, ids) => {
  expect(getShownRows(SUPER_FILTERS, { offered, chosen, chosenAtOpening }).map(({ id }) => id)).toEqual(ids);
});

test("answers may lack a facet, and name ids as text", () => {
  const facets = { equipments: { buckets: [{ key: "35", doc_count: 2 }] }, addons: null } as never;
  expect(getOfferedIds(facets, "equipments")).toEqual([35]);
  expect(getOfferedIds(facets, "addons")).toBeUndefined();
});

describe("kinds of add-on", () => {
  /** Headings 1, 2, 3 … with so many categories each: 101, 102 … */
  const catalogue = (...sizes: number[]) =>
    sizes.flatMap((size, index) => {
      const heading = { id: index + 1, parent_id: null, name: "", icon: "" };
      const ids = Array.from({ length: size }, (_, place) => heading.id * 100 + place + 1);
      return [heading, ...ids.map((id) => ({ id, parent_id: heading.id, name: "", icon: "" }))];
    });
  const split = (sizes: number[], chosen: number[]) => {
    const { visible, hidden } = splitAddonGroups(
      getAddonGroups(catalogue(...sizes), chosen, undefined),
      chosen,
    );
    return [visible, hidden].map((groups) => groups.map(({ heading }) => heading.id));
  };

  test("wait once twelve are shown, unless one is chosen", () => {
    expect(split([12, 3, 2], [301])).toEqual([[1, 3], [2]]);
    expect(split([10, 5, 1], [])).toEqual([[1, 2], [3]]);
  });

  test("are those offered and those chosen", () => {
    const groups = getAddonGroups(catalogue(2, 2, 2), [301], [102]);
    expect(groups.map(({ categories }) => categories.map(({ id }) => id))).toEqual([[102], [301]]);
  });
});

test("included amenities go by position, and their headings by the first of each", () => {
  const group = (id: number, position: number, category?: string) =>
    ({ id, position, category, name: "", slug: "", isNew: false }) satisfies AmenitiesAccessIncludedGroup;
  const groups = [group(1, 3, "A"), group(2, 1, "B"), group(3, 2, "A"), group(4, 0), group(5, 0, "A")];
  const shown = getVisibleAmenitiesAccessIncludedGroups(groups, [1, 2, 3, 4], [4]);
  expect(
    groupAmenitiesAccessIncludedGroupsByCategory(shown).map(({ name, groups }) => [
      name,
      groups.map(({ id }) => id),
    ]),
  ).toEqual([
    ["B", [2]],
    ["A", [3, 1]],
  ]);
});

test.each([
  [{ equipements: [35, 2951] }, ["hasUsedFilterSauna", "hasUsedFilterSpa"]],
  [{ equipements: "14" }, ["hasUsedRestaurant"]],
  [{ addonCategoryIds: [67, 17] }, ["hasUsedAddOnSwimmingPool", "hasUsedAddOnBathProduct"]],
  [{ assetEquipments: [35, 32] }, ["hasUsedDesk"]],
  [{ duration: 3, cashPaymentAccepted: false }, ["hasUsedDurationThree"]],
  [{ duration: 4, isPoolIncluded: true }, ["hasUsedFilterPoolAccessIncluded"]],
])("the filters %j tell %j", (params, actions) => {
  const markAsDone = jest.fn();
  handleScoringActions(params, markAsDone);
  expect(markAsDone.mock.calls.flat()).toEqual(actions);
});
