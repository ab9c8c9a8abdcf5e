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
const DEGREES = 180 / Math.PI;

/**
 * A city's own area leaves out some of its hotels, whose prices the map's sides may cut. This one is as much wider as it
 * takes for the fewest of them to be cut; those that stand out of sight may stay there.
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

  function show(from: number, to: number) {
    const free = {
      width: map.width - padding.left - padding.right,
      height: map.height - padding.top - padding.bottom,
    };
    const perPoint = Math.max((to - from) / free.width, height / free.height);
    const left = (from + to) / 2 - (padding.left + free.width / 2) * perPoint;
    const top = height / 2 - (padding.top + free.height / 2) * perPoint;
    const cut = places.filter((place) => {
      const x = (place.x - left) / perPoint;
      const y = (place.y - top) / perPoint;
      return Math.min(Math.abs(x), Math.abs(x - map.width)) < halfPrice && y > map.top && y < map.bottom;
    });
    return { from, to, perPoint, cutCount: cut.length };
  }

  const asGiven = show(0, width);
  if (asGiven.cutCount === 0) return bounds;
  const xs = places.map(({ x }) => x);
  const wests = [0, ...xs.filter((x) => x < 0)];
  const easts = [width, ...xs.filter((x) => x > width)];
  const { from, to } = wests
    .flatMap((x) => easts.map((otherX) => show(x, otherX)))
    .filter(({ perPoint }) => perPoint <= MOST_WIDENED * asGiven.perPoint)
    .reduce((best, next) => {
      const fewer = best.cutCount - next.cutCount;
      return fewer > 0 || (fewer === 0 && next.to - next.from < best.to - best.from) ? next : best;
    }, asGiven);
  return [
    [west + to, north],
    [west + from, south],
  ];
}
