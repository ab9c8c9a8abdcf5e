import { changeSearch } from "@/services/search/changeSearch";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { openResults } from "./openResults";

jest.mock("expo-router", () => ({
  router: { canGoBack: () => false, canDismiss: () => false, navigate() {} },
}));

const TODAY = "2027-03-10";
const TOMORROW = "2027-03-11";

test.each([
  ["as the page does when the day's cut-off has passed since the last search", undefined, TOMORROW],
  ["for the day that the guest has chosen", "2027-03-20", "2027-03-20"],
  ["also when that is the day which was searched unasked", TODAY, TODAY],
])("all deals are shown %s", (_, chosen, expected) => {
  jest.useFakeTimers({ now: new Date(`${TODAY}T10:00`) });
  useSearchParamStore.setState({ searchParams: { checkinDate: TODAY, rating: 4 }, unaskedDay: TODAY });
  if (chosen) changeSearch("date_change", { type: "updateParams", name: "checkinDate", value: chosen });

  // The market's cut-off.
  jest.setSystemTime(new Date(`${TODAY}T23:00`));
  openResults({ type: "updateParams", name: "placeSlug", value: "france/ile-de-france/paris" }, TOMORROW);
  expect(useSearchParamStore.getState().searchParams).toMatchObject({
    checkinDate: expected,
    placeSlug: "france/ile-de-france/paris",
  });
  expect(useSearchParamStore.getState().searchParams.rating).toBeUndefined();
  jest.useRealTimers();
});
