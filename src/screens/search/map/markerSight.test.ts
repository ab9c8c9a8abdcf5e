import type { Coordinate, MapBounds } from "@/platform/map/types";

import { getCentreToSee } from "./markerSight";

/** One degree is 1000 points, and near the equator both ways alike. */
const boundsOf = ({ width, height }: { width: number; height: number }): MapBounds => [
  [width / 1000, height / 1000],
  [0, 0],
];
const TALL = { width: 390, height: 844, top: 128 };
const SMALL = { width: 375, height: 667, top: 148 };
const SMALLEST = { width: 320, height: 568, top: 128 };

test.each([
  ["stands free", TALL, [200, 250], undefined],
  ["stands beside the button", TALL, [60, 340], undefined],
  ["is covered by the card", TALL, [60, 600], [60, 364]],
  ["is covered by the button", TALL, [200, 340], [200, 302]],
  ["is covered by both", TALL, [200, 600], [200, 302]],
  ["has no room above the button", SMALL, [190, 400], [288, 187]],
  ["has no room anywhere", SMALLEST, [170, 400], undefined],
])("a marker that %s", (_case, screen, [x, y], expected) => {
  const marker: Coordinate = [x! / 1000, (screen.height - y!) / 1000];
  const centre = getCentreToSee(marker, boundsOf(screen), screen);
  const shown = centre && [
    Math.round(screen.width / 2 + (marker[0] - centre[0]) * 1000),
    Math.round(screen.height / 2 - (marker[1] - centre[1]) * 1000),
  ];
  expect(shown).toEqual(expected);
});
