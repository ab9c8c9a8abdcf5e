import { act, renderHook } from "@testing-library/react";

import { position } from "@/platform/position";
import { changeSearch } from "@/services/search/changeSearch";
import { useDebugStore } from "@/stores/useDebugStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { useFirstSearch } from "./useFirstSearch";

jest.mock("expo-router", () => ({
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));

const PARIS = { latitude: 48.85, longitude: 2.35 };
const LYON = { latitude: 45.76, longitude: 4.84 };
const search = () => useSearchParamStore.getState().searchParams;

/** A guest in Paris, who has searched for nothing, comes back the next day. */
function beginInParis(change = () => {}) {
  renderHook(() => useFirstSearch(PARIS.latitude, PARIS.longitude));
  expect(search()).toMatchObject({ centroid: [48.85, 2.35], checkinDate: "2026-03-10" });
  change();
  jest.setSystemTime(new Date(2026, 2, 11, 9));
  act(() => void document.dispatchEvent(new Event("visibilitychange")));
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 9) });
  jest.spyOn(console, "warn").mockImplementation();
  jest.spyOn(position, "getPermission").mockResolvedValue("granted");
  jest.spyOn(position, "getLastKnown").mockResolvedValue(undefined);
  useSearchParamStore.setState({ searchParams: {} });
  useGeolocationStore.setState({ geolocation: PARIS });
  useDebugStore.setState({ remoteConfig: { timeBeforeTomorrow: "15:00" } });
});
afterEach(() => jest.useRealTimers());

test("overnight, a search around the guest waits for where they are by then", async () => {
  jest.spyOn(position, "getCurrent").mockResolvedValue(LYON);
  beginInParis(() => changeSearch(undefined, { type: "updateParams", name: "rating", value: [4] }));
  expect(search()).toMatchObject({ centroid: [48.85, 2.35], checkinDate: "2026-03-10" });
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(search()).toMatchObject({ centroid: [45.76, 4.84], checkinDate: "2026-03-11", rating: [4] });
});

test("a guest who isn't found in time sees hotels around the last place known", async () => {
  jest.spyOn(position, "getCurrent").mockReturnValue(new Promise(() => {}));
  beginInParis();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(search()).toMatchObject({ centroid: [48.85, 2.35], checkinDate: "2026-03-11" });
});

test.each([
  ["before", "the night"],
  ["after", "the return, while the guest is looked for"],
])("a place that the guest chose %s %s stays", async (when) => {
  jest.spyOn(position, "getCurrent").mockResolvedValue(LYON);
  const choose = () =>
    changeSearch("navigation", { type: "updateParams", name: "centroid", value: [48.85, 2.35] });
  beginInParis(when === "before" ? choose : undefined);
  if (when === "after") choose();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(search()).toMatchObject({ centroid: [48.85, 2.35], checkinDate: "2026-03-11" });
});
