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

test.each<[string, Coordinate[], [west: number, east: number]]>([
  ["whose prices can be read", [[-0.05, 0.5]], [0, 3]],
  ["cut by a side", [[-0.3, 0.5]], [-0.3, 3]],
  [
    "cut by both sides",
    [
      [-0.3, 0.5],
      [3.2, 0.5],
    ],
    [-0.3, 3.2],
  ],
  ["out of sight", [[-1.5, 0.5]], [0, 3]],
  ["under the list", [[-0.3, -2]], [0, 3]],
  [
    "of which there are always others further out",
    [
      [-0.3, 0.5],
      [-1, 0.5],
    ],
    [0, 3],
  ],
])("an area with hotels beside it %s", (_case, hotels, [west, east]) => {
  for (const start of [0, 179]) {
    const move = (longitude: number) => ((longitude + start + 180) % 360) - 180;
    const area: MapBounds = [
      [move(3), 1],
      [move(0), 0],
    ];
    const moved = hotels.map(([longitude, latitude]): Coordinate => [move(longitude), latitude]);
    const [[shownEast], [shownWest]] = withRimHotels(area, moved, MAP);
    expect((shownWest - start + 360) % 360).toBeCloseTo((west + 360) % 360);
    expect((shownEast - start + 360) % 360).toBeCloseTo(east);
  }
});
