import { balanceColumns } from "./photoGrid";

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
