import { countShownTags } from "./tagLines";

test.each([
  ["all that fit on two lines", [90, 90, 120], 3],
  ["room for the tag that counts the rest", [90, 90, 120, 90], 3],
  ["one that is wider than the row, alone", [250], 1],
  ["nothing where the first is too wide for a line with others after it", [250, 20], 0],
])("shown are %s", (_, widths, shown) => {
  expect(countShownTags({ widths, rowWidth: 200, gap: 6, overflowWidth: 30, maxLines: 2 })).toBe(shown);
});
