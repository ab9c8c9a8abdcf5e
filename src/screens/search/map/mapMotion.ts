/**
 * What the map does of its own accord: it shows the hotels that a search has found, and where the guest moves it by hand,
 * it searches there.
 */
import type { MapBounds, MapCamera } from "@/platform/map/types";
import type { FormattedBox } from "@/services/search/useMap";

/** Movements of a finger that was meant to tap: parts of the visible area, and zoom levels. */
const STILL_PAN = 0.03;
const STILL_ZOOM = 0.1;
/** In degrees of latitude, two kilometres: a single hotel shouldn't fill the screen. */
const LEAST_HEIGHT = 0.02;

type View = Pick<MapCamera, "center" | "zoom">;

export interface MapMotion {
  isLoaded: boolean;
  isFocused: boolean;
  isTouched: boolean;
  /** The guest has moved the map, and that area isn't searched yet. */
  hasMoved: boolean;
  /** That area is searched once the guest touches the map again. */
  isAreaPostponed?: boolean;
  /** Where the map was when the finger came down. */
  origin?: View;
  last?: View;
  /** Results that the guest hasn't been shown yet. */
  pendingBox?: FormattedBox;
  /**
   * The search of the area that the guest moved to. Its results leave the camera where the guest put it; those of any
   * other search don't, also when this one never got an answer.
   */
  areaSearch?: "next" | "current";
}

export type MapEvent =
  | { type: "loaded"; hasPosition: boolean }
  | { type: "focused" | "blurred" }
  | { type: "touchStarted" | "touchEnded" }
  | { type: "cameraChanged"; camera: MapCamera }
  /** Nothing has moved for a while. */
  | { type: "settled" }
  /** The guest has chosen a hotel. */
  | { type: "markerPressed" }
  /** Nobody has said where to search. */
  | { type: "placeMissing" }
  /** The map has named its area, which is searched next. */
  | { type: "areaNamed" }
  | { type: "searchChanged" }
  | { type: "answered"; box: FormattedBox };

export type MapOrder =
  | "cancelSearches"
  | "resetView"
  | "waitUntilSettled"
  | "stopWaiting"
  | "searchArea"
  | "showPosition"
  | { fit: MapBounds };

export const MAP_AT_START: MapMotion = {
  isLoaded: false,
  isFocused: false,
  isTouched: false,
  hasMoved: false,
};

type Step = [motion: MapMotion, orders: MapOrder[]];

export function moveOn(motion: MapMotion, event: MapEvent): Step {
  switch (event.type) {
    case "loaded": {
      // Nothing was searched before, so what the guest moved by then is no area of theirs.
      const loaded = { ...motion, isLoaded: true, hasMoved: motion.isTouched && motion.hasMoved };
      return event.hasPosition
        ? [{ ...loaded, pendingBox: undefined }, ["showPosition"]]
        : fitPending(loaded);
    }
    case "focused":
      return fitPending({ ...motion, isFocused: true });
    case "blurred":
      return [{ ...motion, isFocused: false }, []];
    case "touchStarted":
      return [{ ...motion, isTouched: true, origin: motion.last }, ["stopWaiting"]];
    case "touchEnded":
      return motion.hasMoved || motion.isAreaPostponed
        ? [{ ...motion, isTouched: false, hasMoved: true, isAreaPostponed: false }, ["waitUntilSettled"]]
        : fitPending({ ...motion, isTouched: false });
    case "markerPressed":
      // The results of another search would take away the hotel's card.
      return motion.hasMoved
        ? [{ ...motion, hasMoved: false, isAreaPostponed: true }, ["stopWaiting"]]
        : [motion, []];
    case "placeMissing":
      return [motion, motion.isLoaded ? ["searchArea"] : []];
    case "cameraChanged":
      return followCamera(motion, event.camera);
    case "settled":
      return motion.isLoaded && motion.hasMoved
        ? [{ ...motion, hasMoved: false }, ["searchArea"]]
        : [motion, []];
    case "areaNamed":
      return [{ ...motion, areaSearch: "next" }, []];
    case "searchChanged":
      return [
        {
          ...motion,
          isAreaPostponed: false,
          areaSearch: motion.areaSearch === "next" ? "current" : undefined,
        },
        [],
      ];
    case "answered":
      // Where the guest has moved on, the next area is searched in a moment.
      return motion.areaSearch === "current" || motion.hasMoved
        ? [{ ...motion, areaSearch: undefined, pendingBox: undefined }, []]
        : fitPending({ ...motion, pendingBox: event.box });
  }
}

function followCamera(motion: MapMotion, camera: MapCamera): Step {
  const { isTouched, hasMoved, origin = camera } = motion;
  const followed = { ...motion, last: { center: camera.center, zoom: camera.zoom } };
  // The map still glides.
  if (!isTouched) return [followed, hasMoved ? ["waitUntilSettled"] : []];
  if (hasMoved || isStill(origin, camera)) return [{ ...followed, origin }, []];
  return [{ ...followed, hasMoved: true, pendingBox: undefined }, ["cancelSearches", "resetView"]];
}

function isStill(origin: View, { center, zoom, bounds: [northEast, southWest] }: MapCamera): boolean {
  const getPan = (axis: 0 | 1) => {
    const span = Math.abs(northEast[axis] - southWest[axis]);
    return span === 0 ? 0 : Math.abs(center[axis] - origin.center[axis]) / span;
  };
  return Math.max(getPan(0), getPan(1)) <= STILL_PAN && Math.abs(zoom - origin.zoom) <= STILL_ZOOM;
}

/** Results that come while the guest taps or another screen covers the map are shown right after. */
function fitPending(motion: MapMotion): Step {
  const { isLoaded, isFocused, isTouched, hasMoved, pendingBox } = motion;
  if (!pendingBox || !isLoaded || !isFocused || isTouched || hasMoved) return [motion, []];
  return [{ ...motion, pendingBox: undefined }, [{ fit: toBounds(pendingBox) }]];
}

function toBounds({ ne: [east, north], sw: [west, south] }: FormattedBox): MapBounds {
  const missing = Math.max(0, LEAST_HEIGHT - (north - south)) / 2;
  return [
    [east, north + missing],
    [west, south - missing],
  ];
}
