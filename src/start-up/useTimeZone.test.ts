import { act, renderHook } from "@testing-library/react";

import { addLayer, addSheet } from "@/design-system/modals/layerStack";
import { timeZone } from "@/platform/time-zone";

import { redirectSystemPath } from "./links/redirectSystemPath";
import { useTimeZone } from "./useTimeZone";

let mockSegments: string[];
jest.mock("expo-router", () => ({ useSegments: () => mockSegments }));

const TAB = ["(tabs)", "reservations"];

/** The guest leaves the app and looks at it again. */
function comeBack() {
  for (const state of ["hidden", "visible"] as const) {
    jest.spyOn(document, "visibilityState", "get").mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event("visibilitychange")));
  }
}

test.each<[string, string[], string | undefined, () => unknown, number]>([
  ["after a flight", TAB, "Asia/Singapore", () => undefined, 1],
  ["without one", TAB, undefined, () => undefined, 0],
  ["with a hotel's page open", ["hotel", "[slug]"], "Asia/Singapore", () => undefined, 0],
  ["with an alert open", TAB, "Asia/Singapore", () => addLayer("alert", () => undefined), 0],
  ["with a sheet open", TAB, "Asia/Singapore", () => addSheet(() => undefined, true), 0],
  ["with a sheet that waits", TAB, "Asia/Singapore", () => addSheet(() => undefined, false), 1],
  [
    "brought back by a link",
    TAB,
    "Asia/Singapore",
    () => void redirectSystemPath({ path: "zelmor://favorites", initial: false }),
    0,
  ],
])("a guest who comes back %s", (_case, segments, zone, prepare, restarts) => {
  jest.useFakeTimers();
  mockSegments = segments;
  jest.spyOn(timeZone, "current").mockReturnValue(zone);
  const restartApp = jest.spyOn(timeZone, "restartApp").mockReset();
  const { rerender, unmount } = renderHook(useTimeZone);
  comeBack();
  const undo = prepare();
  act(() => jest.runOnlyPendingTimers());
  expect(restartApp).toHaveBeenCalledTimes(restarts);
  if (typeof undo === "function") undo();

  // Whatever it was the last time.
  mockSegments = TAB;
  rerender();
  comeBack();
  act(() => jest.runOnlyPendingTimers());
  expect(restartApp).toHaveBeenCalledTimes(zone ? restarts + 1 : 0);
  unmount();
  jest.useRealTimers();
});
