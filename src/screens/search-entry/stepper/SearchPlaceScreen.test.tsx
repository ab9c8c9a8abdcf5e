import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

import type { AutocompletePlace } from "@/api/schemas/places";
import { getAutocomplete } from "@/api/search/getAutocomplete";
import { testIds } from "@/design-system/testIds";
import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";
import { systemAlert } from "@/platform/system-alert";
import { createQueryClient } from "@/queries/queryClient";
import { useDebugStore } from "@/stores/useDebugStore";
import { useHomePendingFiltersStore } from "@/stores/useHomePendingFiltersStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { SearchPlaceScreen } from "./SearchPlaceScreen";

const mockBack = jest.fn();
jest.mock("expo-router", () => ({
  router: { canGoBack: () => true, back: () => mockBack() },
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));
jest.mock("@/api/search/getAutocomplete");

const { searchView } = testIds.searchMap;
const SINGAPORE = "singapore/singapore";
const search = { checkinDate: "2131-05-04" };
const NO_INSETS = { top: 0, bottom: 0, left: 0, right: 0 };

const pass = (duration: number) => act(async () => void (await jest.advanceTimersByTimeAsync(duration)));
const press = (text: string | RegExp) => fireEvent.click(screen.getByText(text));
const searched = () => useSearchParamStore.getState().searchParams;

function open(locale: string) {
  useDebugStore.setState({ remoteConfig: { locale, searchPage: SINGAPORE } });
  useSearchParamStore.setState({ searchParams: search });
  const { unmount } = render(
    <SafeAreaInsetsContext value={NO_INSETS}>
      <QueryClientProvider client={createQueryClient()}>
        <SearchPlaceScreen />
      </QueryClientProvider>
    </SafeAreaInsetsContext>,
  );
  mockBack.mockReset().mockImplementation(unmount);
}

beforeEach(() => {
  jest.useFakeTimers();
  useHomePendingFiltersStore.getState().clearPendingFilters();
});
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test("a typed destination is looked up, wherever the guest goes on from, and never dropped", async () => {
  const place = (place_name: string, geohash?: string) =>
    ({ place_name, geohash, type: "city" }) as AutocompletePlace;
  jest.mocked(getAutocomplete).mockResolvedValue({
    hotels: [],
    other: [place("Lyon", "u05"), place("Lyonville")],
  });
  open("en_GB");
  fireEvent.change(screen.getByTestId(searchView.input), { target: { value: "ly" } });
  press("Date");
  press("Search");
  await pass(100);
  expect(mockBack).not.toHaveBeenCalled();
  // The other has no id by which it could be searched.
  const places = screen.getAllByTestId(searchView.placeResult);
  expect(places.map(({ textContent }) => textContent)).toEqual(["Lyon"]);
  fireEvent.click(places[0]!);
  press("Search");
  await pass(100);
  expect(searched()).toMatchObject({ placeId: "u05", placeName: "Lyon" });
});

test.each<[string, DevicePosition | Error, object]>([
  ["waits until they are found", { latitude: 48, longitude: 2 }, { centroid: [48, 2] }],
  ["stays where it is when they aren't", new Error("indoors"), search],
])("a search around a guest who is still being looked for %s", async (_case, answer, expected) => {
  let end = () => {};
  const found = new Promise<DevicePosition>((resolve, reject) => {
    end = () => (answer instanceof Error ? reject(answer) : resolve(answer));
  });
  jest.spyOn(console, "warn").mockImplementation();
  const alert = jest.spyOn(systemAlert, "show").mockReset().mockImplementation();
  jest.spyOn(position, "requestPermission").mockResolvedValue("granted");
  jest.spyOn(position, "getPermission").mockResolvedValue("granted");
  jest.spyOn(position, "getCurrent").mockReturnValue(found);
  open("en_GB");
  press("Around me");
  press("Search");
  press("Search");
  await pass(1000);
  expect(searched()).toBe(search);
  end();
  await pass(100);
  expect(searched()).toMatchObject(expected);
  expect(searched().placeSlug).toBeUndefined();
  expect(alert).toHaveBeenCalledTimes(answer instanceof Error ? 1 : 0);
});

test("the last step begins with what the home page's quick filter includes in the stay", async () => {
  const parking = { trackingName: "parking", amenitiesAccessIncludedGroupIds: [1] };
  useHomePendingFiltersStore.getState().setPendingFilters(parking);
  open("en_SG");
  press("Services");
  expect(screen.getByText("Parking").closest("[aria-checked=true]")).not.toBeNull();
  press("Spa");
  press("Search");
  await pass(100);
  expect(searched().amenitiesAccessIncludedGroupIds).toEqual([1, 4]);
});
