import { balanceColumns, chunkInEqualSize } from "./photoGrid";

const tiles = (...heights: number[]) =>
  heights.map((height, index) => ({ image: String(index + 2), width: 640, height, ratio: 640 / height }));

const shown = (...heights: number[]) =>
  balanceColumns(tiles(...heights), 2).map((column) => column.map(({ image }) => image).join(" "));

test.each([
  ["one photo below the first", [300], ["2", ""]],
  ["photos of one height", [300, 300, 300, 300, 300], ["2 4 6", "3 5"]],
  ["a photo beyond the height of its column", [500, 200, 500, 200, 200], ["2 4", "3 5"]],
])("The grid of %s", (_, heights, columns) => {
  expect(shown(...heights)).toEqual(columns);
});

test("a photo whose size isn't known yet has a place of the usual shape, and one that can't be loaded has none", () => {
  const sizes = new Map([
    ["upright", { width: 400, height: 600 }],
    ["broken", null],
  ]);
  const columns = chunkInEqualSize(["slow", "broken", "upright"], sizes);
  expect(columns.map((column) => column.map(({ image, ratio }) => [image, Math.round(10 * ratio)]))).toEqual([
    [["slow", 15]],
    [["upright", 7]],
  ]);
});
