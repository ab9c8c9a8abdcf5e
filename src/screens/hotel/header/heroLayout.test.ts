import {
  doesHeaderTakeTouches,
  getHeaderOpacity,
  getHeroImageHeight,
  getHeroImageMotion,
  getStickyHeaderVisibleFrom,
} from "./heroLayout";

test("The photo grows with the window up to a height", () => {
  expect([375, 390, 414, 565, 1024].map(getHeroImageHeight)).toEqual([319, 332, 352, 480, 480]);
});

const FROM = getStickyHeaderVisibleFrom(332, 47);

test("The header appears while the photo leaves", () => {
  expect(FROM).toBe(229);
  expect([0, FROM - 40, FROM - 20, FROM, 900].map((offset) => getHeaderOpacity(offset, FROM))).toEqual([
    0, 0, 0.5, 1, 1,
  ]);
  expect([FROM - 21, FROM - 20].map((offset) => doesHeaderTakeTouches(offset, FROM))).toEqual([false, true]);
});

test.each([
  [-30, 1, 0],
  [FROM, 0, FROM / 2],
  [900, 0, 166],
])("At %d the photo has the opacity %d and lies %d lower", (offset, opacity, shift) => {
  expect(getHeroImageMotion(offset, 332, FROM)).toEqual({ opacity, shift });
});
