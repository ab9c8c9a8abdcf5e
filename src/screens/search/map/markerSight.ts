/** A selected hotel's card, and the button above it, may cover the hotel's own marker. */
import type { Coordinate, MapBounds } from "@/platform/map/types";

import { BUTTON_HEIGHT, CARD_TOP, hasRoomForRaisedButton, RAISED_BUTTON_BOTTOM } from "./viewMotion";

/** Half the size of a marker with a long price, with a little room. */
const MARKER = { width: 40, height: 24 };
/** Of the button to the list, in a long language. */
const BUTTON_WIDTH = 120;

interface Screen {
  width: number;
  height: number;
  /** What the header covers. */
  top: number;
}

/** Where the map's centre must go for the marker to be seen; nothing where the guest sees it already. */
export function getCentreToSee(
  [longitude, latitude]: Coordinate,
  [[east, north], [west, south]]: MapBounds,
  { width, height, top }: Screen,
): Coordinate | undefined {
  const perPoint = { x: eastOf(west, east) / width, y: (toY(north) - toY(south)) / height };
  const x = eastOf(west, longitude) / perPoint.x;
  const y = (toY(north) - toY(latitude)) / perPoint.y;

  const middle = width / 2;
  const besideButton = BUTTON_WIDTH / 2 + MARKER.width;
  const aboveCard = height - CARD_TOP - MARKER.height;
  const aboveButton = height - RAISED_BUTTON_BOTTOM - BUTTON_HEIGHT - MARKER.height;

  // On the smallest phones card and header leave no room for it.
  if (aboveCard < top + MARKER.height) return undefined;

  const seen = { x, y: Math.min(y, aboveCard) };
  const isUnderButton = Math.abs(x - middle) < besideButton && seen.y > aboveButton;
  if (isUnderButton && hasRoomForRaisedButton(height, top)) {
    // On small phones there is no room between header and button.
    if (aboveButton >= top + MARKER.height) seen.y = aboveButton;
    else seen.x = x < middle ? middle - besideButton : middle + besideButton;
  }
  if (seen.x === x && seen.y === y) return undefined;
  return [
    west + (middle + x - seen.x) * perPoint.x,
    toLatitude(toY(north) - (height / 2 + y - seen.y) * perPoint.y),
  ];
}

/** Degrees from one longitude eastwards to another, also across the date line. */
const eastOf = (from: number, to: number): number => (to - from + 360) % 360;

/** The map's own projection: away from the equator, a degree of latitude takes more room. */
const toY = (latitude: number): number => Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
const toLatitude = (y: number): number => (Math.atan(Math.exp(y)) * 360) / Math.PI - 90;
