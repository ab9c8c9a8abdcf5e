import { getListButtonPlace, getMapButtonPlace, isSheetLifted } from "./viewMotion";

/** The sheet rests at 694 when lowered and at 400 when half raised. */
const WINDOW = 800;
const HEADER = 128;

test.each([
  ["over the lowered list", 0, 694, { opacity: 1, lift: 0, scale: 1 }],
  ["gone once the list is raised a little", 0, 634, { opacity: 0, lift: 0, scale: 0.8 }],
  ["hidden before there is a list", 0, 0, { opacity: 0, lift: 0, scale: 0.8 }],
  ["above the selected hotel's card", 1, 694, { opacity: 1, lift: 350, scale: 1 }],
])("the list button is %s", (_case, selection, position, place) => {
  expect(getListButtonPlace(selection, position, WINDOW, HEADER)).toEqual(place);
});

test("a small phone has no list button between header and card, where it lay beneath the filters", () => {
  const lowered = 568 - 106;
  const opacities = [0, 0.5, 1].map((part) => getListButtonPlace(part, lowered, 568, HEADER).opacity);
  expect(opacities).toEqual([1, 0.5, 0]);
});

test.each([
  ["there before there is a list", 0, 1],
  ["coming", 300, 0.5],
  ["gone over the half raised list", 400, 0],
])("the map button is %s", (_case, position, opacity) => {
  expect(getMapButtonPlace(position, WINDOW).opacity).toBe(opacity);
});

test.each([
  [694, 663, true],
  [694, 665, false],
  [663, 600, false],
  [600, 694, false],
])("a list that goes from %i to %i is lifted: %s", (from, to, isLifted) => {
  expect(isSheetLifted(from, to, WINDOW)).toBe(isLifted);
});
