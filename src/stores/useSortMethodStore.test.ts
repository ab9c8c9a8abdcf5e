import { useSortMethodStore } from "./useSortMethodStore";

const { getMethodPlace, createOrUpdateSortMethod } = useSortMethodStore.getState();
const places = () => useSortMethodStore.getState().sortMethodPlaceSlug.map(({ place }) => place);

test("remembers the last hundred places, each where it was learnt", () => {
  for (let n = 1; n <= 100; n++) createOrUpdateSortMethod("placeSlug", { place: `p${n}`, sort: "a" });
  createOrUpdateSortMethod("placeSlug", { place: "p1", sort: "b", sortMethodVersion: "2" });
  expect(places()[0]).toBe("p1");
  expect(getMethodPlace("placeSlug", "p1")).toEqual({ place: "p1", sort: "b", sortMethodVersion: "2" });
  expect(getMethodPlace("placeId", "p1")).toBeUndefined();

  createOrUpdateSortMethod("placeSlug", { place: "new" });
  expect(places()).toHaveLength(100);
  expect(places()[0]).toBe("p2");
  expect(places().at(-1)).toBe("new");

  createOrUpdateSortMethod("placeSlug", { place: "p2" });
  expect(places()).toHaveLength(99);
  expect(getMethodPlace("placeSlug", "p2")).toBeUndefined();
});
