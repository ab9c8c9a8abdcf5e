import type { Coordinate, MapBounds, MapPadding } from "@/platform/map/types";

import { eastOf, toY } from "./mercator";

interface MapSight {
  width: number;
  height: number;
  /** Around the area that the map is to show. */
  padding: MapPadding;
  /** Where prices can be seen, at least in part, between header and list. */
  top: number;
  bottom: number;
  /** How far a price reaches to either side of its hotel. */
  halfPrice: number;
}

/** How much smaller the map may become for it: beyond the last suburb there is always another. */
const MOST_WIDENED = 1.25;
/** Between the views that are tried, in points. */
const STEP = 5;
const DEGREES = 180 / Math.PI;

/**
 * A city's own area leaves out some of its hotels, whose prices the map's sides may cut. Of the views with the whole area
 * this one cuts the fewest, leaves the fewest of them out instead, and is the narrowest. What was out of sight may stay
 * there.
 */
export function withRimHotels(bounds: MapBounds, hotels: readonly Coordinate[], map: MapSight): MapBounds {
  const [[east, north], [west, south]] = bounds;
  const { padding, halfPrice } = map;
  // All in degrees of longitude, from the area's western edge and its northern one.
  const width = eastOf(west, east);
  const height = (toY(north) - toY(south)) * DEGREES;
  const places = hotels.map(([longitude, latitude]) => ({
    x: eastOf(west - 180, longitude) - 180,
    y: (toY(north) - toY(latitude)) * DEGREES,
  }));
  const free = {
    width: map.width - padding.left - padding.right,
    height: map.height - padding.top - padding.bottom,
  };
  const getPerPoint = (from: number, to: number) => Math.max((to - from) / free.width, height / free.height);

  /** How many points of each price lie within the map's sides, from 0 to its whole width. */
  function getSeen(from: number, to: number): number[] {
    const perPoint = getPerPoint(from, to);
    const left = (from + to) / 2 - (padding.left + free.width / 2) * perPoint;
    const top = height / 2 - (padding.top + free.height / 2) * perPoint;
    return places.map((place) => {
      const x = (place.x - left) / perPoint;
      const y = (place.y - top) / perPoint;
      const seen = Math.min(x, map.width - x) + halfPrice;
      return y > map.top && y < map.bottom ? Math.min(Math.max(seen, 0), 2 * halfPrice) : 2 * halfPrice;
    });
  }
  const isCut = (seen: number) => seen > 0 && seen < 2 * halfPrice;

  const asGiven = getSeen(0, width).map(isCut);
  if (!asGiven.includes(true)) return bounds;
  const getLoss = (from: number, to: number) =>
    getSeen(from, to).reduce((sum, seen, index) => {
      if (isCut(seen)) return sum + 2;
      return seen === 0 && asGiven[index] ? sum + 1 : sum;
    }, 0);

  const perPoint = getPerPoint(0, width);
  let best = { from: 0, to: width, wider: 0, loss: getLoss(0, width) };
  // A price needs less room than the area has beside it. Where the area's height decides, half of each step is seen.
  for (let before = halfPrice - padding.left; before <= 4 * halfPrice; before += STEP) {
    for (let after = halfPrice - padding.right; after <= 4 * halfPrice; after += STEP) {
      const wider = before + after;
      const [from, to] = [-before * perPoint, width + after * perPoint];
      if (wider < 0 || getPerPoint(from, to) > MOST_WIDENED * perPoint) continue;
      const loss = getLoss(from, to);
      if (loss < best.loss || (loss === best.loss && wider < best.wider)) best = { from, to, wider, loss };
    }
  }
  return [
    [west + best.to, north],
    [west + best.from, south],
  ];
}
