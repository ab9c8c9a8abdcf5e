import { router } from "expo-router";

import { useVariationsStore } from "@/analytics/experiments/useVariationsStore";

import { navigateToSearchResults } from "./useNavigateToSearchResults";

jest.mock("expo-router", () => {
  const calls: unknown[][] = [];
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      calls.push([name, ...args]);
  const names = ["back", "navigate", "replace", "dismissTo"];
  return {
    router: {
      calls,
      canGoBack: jest.fn(),
      canDismiss: jest.fn(),
      ...Object.fromEntries(names.map((name) => [name, record(name)])),
    },
  };
});

const TABS = "/(tabs)";
const EXPLORE = "/(tabs)/explore";

test.each([
  // [mode, with screens beneath, with none]
  ["off", undefined, ["back"], ["navigate", TABS]],
  ["off", "navigate", ["dismissTo", TABS], ["navigate", TABS]],
  ["off", "backOrReplace", ["back"], ["replace", TABS]],
  ["off", "dismissOrReplace", ["dismissTo", TABS], ["replace", TABS]],
  ["on", undefined, ["dismissTo", EXPLORE], ["navigate", EXPLORE]],
  ["on", "navigate", ["dismissTo", EXPLORE], ["navigate", EXPLORE]],
  ["on", "dismissOrReplace", ["dismissTo", EXPLORE], ["replace", EXPLORE]],
] as const)(
  "new home page %s, %s: goes %j, or %j from the first screen",
  (flag, controlNavigation, over, first) => {
    useVariationsStore.getState().applyForcedVariations({ new_home_page: flag === "on" });
    const { calls } = router as unknown as { calls: unknown[][] };
    calls.length = 0;
    for (const hasScreensBeneath of [true, false]) {
      jest.mocked(router.canGoBack).mockReturnValue(hasScreensBeneath);
      jest.mocked(router.canDismiss).mockReturnValue(hasScreensBeneath);
      navigateToSearchResults({ controlNavigation });
    }
    expect(calls).toEqual([over, first]);
  },
);
