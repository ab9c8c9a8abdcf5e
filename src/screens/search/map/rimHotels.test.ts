import type { Coordinate, MapBounds } from "@/platform/map/types";

import { withRimHotels } from "./rimHotels";

/** An area of 3 degrees by 1, of which each is 100 points: the map reaches half a degree further on both sides. */
const MAP = {
  width: 400,
  height: 600,
  padding: { top: 100, right: 50, bottom: 200, left: 50 },
  top: 100,
  bottom: 400,
  halfPrice: 40,
};

/** How much of a price can be seen once the map has moved to the area. */
function look(longitude: number, [[east], [west]]: MapBounds) {
  const perPoint = ((east - west + 360) % 360) / 300;
  const x = 50 + (((longitude - west + 540) % 360) - 180) / perPoint;
  const distance = Math.min(x, MAP.width - x);
  if (distance <= -40) return "gone";
  return distance < 40 ? "cut" : "whole";
}

test.each<[string, Coordinate[], string[]]>([
  ["whose prices can be read", [[-0.05, 0.5]], ["whole"]],
  ["cut by a side", [[-0.3, 0.5]], ["whole"]],
  [
    "cut by both sides",
    [
      [-0.3, 0.5],
      [3.2, 0.5],
    ],
    ["whole", "whole"],
  ],
  [
    "cut by a side, and others that would be cut by the other one then",
    [
      [3.7, 0.5],
      [-1, 0.5],
    ],
    ["whole", "gone"],
  ],
  ["out of sight", [[-1.5, 0.5]], ["gone"]],
  ["under the list", [[-0.3, -2]], ["cut"]],
  [
    "of which there are always others further out",
    [
      [-0.3, 0.5],
      [-1, 0.5],
    ],
    ["cut", "gone"],
  ],
])("an area with hotels beside it %s", (_case, hotels, expected) => {
  for (const start of [0, 179]) {
    const move = (longitude: number) => ((longitude + start + 180) % 360) - 180;
    const area: MapBounds = [
      [move(3), 1],
      [move(0), 0],
    ];
    const moved = hotels.map(([longitude, latitude]): Coordinate => [move(longitude), latitude]);
    const shown = withRimHotels(area, moved, MAP);
    expect(moved.map(([longitude]) => look(longitude, shown))).toEqual(expected);
    expect([look(move(0), shown), look(move(3), shown)]).toEqual(["whole", "whole"]);
  }
});
