import { getHomeThematics, getThematicImageUrl } from "./homeThematics";

const picturesOf = (locale: string) =>
  getHomeThematics(locale)?.map((thematic) =>
    getThematicImageUrl(thematic, locale).replace(/^.*\/superfilters\/superfilter-(.*)_app\.jpg$/, "$1"),
  );

test.each([
  [
    "en_GB",
    [
      "romance-and-celebration-gb",
      "best-rated-gb",
      "best-pool-gb",
      "best-deals-gb",
      "4-5-star-gb",
      "family-room-fr",
    ],
  ],
  [
    "en_AU",
    ["most-booked", "best-rated", "best-pool-fr", "best-deals", "best-relax", "most-booked-by-travelers-gb"],
  ],
  ["en_CA", ["most-booked", "best-rated", "best-pool-fr", "best-deals", "best-relax", "shuttle-access"]],
  ["zh_SG", undefined],
  ["fr_BE", undefined],
])("the pictures of %s", (locale, expected) => {
  expect(picturesOf(locale)).toEqual(expected);
});
