import { useEffect, useEffectEvent, useRef, type RefObject } from "react";
import { Dimensions } from "react-native";

import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import type { MapBounds, MapHandle, MapPadding } from "@/platform/map/types";
import type { DevicePosition } from "@/platform/position/types";
import { cancelHotelSearches } from "@/queries/cancelHotelSearches";
import type { FormattedBox } from "@/services/search/useMap";

import { bottomSheetPosition } from "../list/sheetPlace";
import { MAP_AT_START, moveOn, type MapEvent, type MapOrder } from "./mapMotion";

const REST = 300;
export const CITY_ZOOM = 12;
const RESULT_MOVE = 500;
/** The list covers the map's bottom. */
const LEAST_BOTTOM = 0.35 * Dimensions.get("screen").height;
/** Less than that, and the prices would lie on top of each other. */
const LEAST_RESULT_HEIGHT = 200;
/** Hotels at the edge show their whole price, which stands across their place. */
const HALF_PRICE = { width: 50, height: 16 };

/** The first results come with the list half raised, where it stays; later ones lower it. */
function getPadding(isFirst: boolean, windowHeight: number, headerHeight: number): MapPadding {
  const { width, height } = HALF_PRICE;
  const top = headerHeight + height;
  const covered = isFirst ? windowHeight - bottomSheetPosition.get() + height : 0;
  const bottom = Math.max(LEAST_BOTTOM, Math.min(covered, windowHeight - top - LEAST_RESULT_HEIGHT));
  return { top, right: width, bottom, left: width };
}

interface MapMotionInputs {
  mapRef: RefObject<MapHandle | null>;
  /** With the safe area above it. */
  headerHeight: number;
  /** A new value for each search. */
  search: unknown;
  /** Where the results lie; a new value with each answer. */
  resultBox?: FormattedBox;
  isScreenFocused: boolean;
  /** The map is there, and nobody has said where to search. */
  isPlaceMissing: boolean;
  position?: DevicePosition;
  onResetViewState: () => void;
  handleSearchHereClick: (bounds: MapBounds) => void;
}

/** Tells `moveOn` what happens to the map, and does what it says. */
export function useMapMotion(inputs: MapMotionInputs) {
  const { mapRef, headerHeight, search, resultBox, isScreenFocused, isPlaceMissing, position } = inputs;
  const motion = useRef(MAP_AT_START);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasFitted = useRef(false);
  const windowHeight = useAppWindowHeight();
  const current = useRef(inputs);
  useEffect(() => {
    current.current = inputs;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  function send(event: MapEvent) {
    const [next, orders] = moveOn(motion.current, event);
    motion.current = next;
    orders.forEach(carryOut);
  }

  function carryOut(order: MapOrder) {
    if (typeof order === "object") {
      const isFirst = !hasFitted.current;
      hasFitted.current = true;
      const padding = getPadding(isFirst, windowHeight, headerHeight);
      return mapRef.current?.fitBounds(order.fit, padding, RESULT_MOVE);
    }
    switch (order) {
      case "cancelSearches":
        return void cancelHotelSearches();
      case "resetView":
        return current.current.onResetViewState();
      case "stopWaiting":
        return clearTimeout(timer.current);
      case "waitUntilSettled":
        clearTimeout(timer.current);
        timer.current = setTimeout(() => send({ type: "settled" }), REST);
        return;
      case "searchArea":
        return void searchArea();
      case "showPosition":
        return position && mapRef.current?.moveTo([position.longitude, position.latitude], CITY_ZOOM);
    }
  }

  async function searchArea() {
    // A map that can't say what it shows has been closed, or isn't drawn yet.
    const bounds = await mapRef.current?.getVisibleBounds().catch(() => undefined);
    if (!bounds) return;
    send({ type: "areaNamed" });
    current.current.handleSearchHereClick(bounds);
  }

  const report = useEffectEvent(send);
  useEffect(() => report({ type: "searchChanged" }), [search]);
  const answeredSearch = useRef<unknown>(undefined);
  const show = useEffectEvent((box: FormattedBox) => {
    // Asked for again after a while, the same search leaves the map where the guest has it.
    if (answeredSearch.current !== search) send({ type: "answered", box });
    answeredSearch.current = search;
  });
  // The box of the search before stays until the new one is answered.
  useEffect(() => {
    if (resultBox) show(resultBox);
  }, [resultBox]);
  useEffect(() => report({ type: isScreenFocused ? "focused" : "blurred" }), [isScreenFocused]);
  useEffect(() => {
    if (isPlaceMissing) report({ type: "placeMissing" });
  }, [isPlaceMissing]);

  return { send, isTouched: () => motion.current.isTouched };
}
