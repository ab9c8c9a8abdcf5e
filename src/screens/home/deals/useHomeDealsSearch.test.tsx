import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import { AxiosError } from "axios";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { listHotels } from "@/api/search/listHotels";
import { cancelHotelSearches } from "@/queries/cancelHotelSearches";
import { queryClient } from "@/queries/queryClient";
import { useDebugStore } from "@/stores/useDebugStore";

import { useHomeDealsSearch } from "./useHomeDealsSearch";
import { useSharedPosition } from "./useSharedPosition";

jest.mock("expo-router", () => ({
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));
jest.mock("@/api/search/listHotels");
jest.mock("@/errors/captureSentryError");
jest.mock("@/queries/hookOptions", () => ({
  ...jest.requireActual("@/queries/hookOptions"),
  failsSoon: { retry: false },
}));
jest.mock("./useSharedPosition");

const comeBack = () =>
  act(async () => {
    document.dispatchEvent(new Event("visibilitychange"));
    await new Promise((resolve) => setTimeout(resolve));
  });

const PARIS = "france/ile-de-france/paris";
const HERE = { latitude: 48.85, longitude: 2.35 };

const load = jest.mocked(listHotels);
const sent = () =>
  load.mock.calls.map(([{ params }]) => `${params.centroid ?? params.placeSlug} ${params.checkinDate}`);

const hotel = (id: number, isBookable = true) => ({ id, isBookable }) as HotelCardDTO;
const found = (...hotels: HotelCardDTO[]) => ({ hotels }) as ListHotelsOutput;

const TIMERS = [
  "setTimeout",
  "clearTimeout",
  "setInterval",
  "clearInterval",
  "queueMicrotask",
  "nextTick",
] as const;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 14), doNotFake: [...TIMERS] });
  queryClient.clear();
  load.mockReset();
  useDebugStore.setState({ remoteConfig: { searchPage: PARIS, timeBeforeTomorrow: "15:00" } });
});
afterEach(() => jest.useRealTimers());

function open(position: typeof HERE | null) {
  jest.mocked(useSharedPosition).mockReturnValue(position);
  const { result, rerender } = renderHook(useHomeDealsSearch, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const deals = () => {
    const { hotels, isSettled, isAroundMe } = result.current;
    return { ids: hotels.map(({ id }) => id), isSettled, isAroundMe };
  };
  const moveTo = (place: typeof HERE) => {
    jest.mocked(useSharedPosition).mockReturnValue(place);
    rerender();
  };
  return Object.assign(deals, { moveTo, getPosition: () => result.current.position });
}

const AROUND = "48.85,2.35 2026-03-10";
const IN_CITY = `${PARIS} 2026-03-10`;

test.each([
  ["around the guest", HERE, [found(hotel(1), hotel(2, false))], [AROUND], [1]],
  ["in the city, when nobody may know the position", null, [found(hotel(1))], [IN_CITY], [1]],
  [
    "in the city, with nothing to book around",
    HERE,
    [found(hotel(1, false)), found(hotel(2))],
    [AROUND, IN_CITY],
    [2],
  ],
  ["in the city, when the search around fails", HERE, [new Error(), found(hotel(2))], [AROUND, IN_CITY], [2]],
  ["nowhere", HERE, [found(), new Error()], [AROUND, IN_CITY], []],
])("hotels %s", async (_case, position, answers, expected, ids) => {
  for (const answer of answers) {
    if (answer instanceof Error) load.mockRejectedValueOnce(answer);
    else load.mockResolvedValueOnce(answer);
  }
  const deals = open(position);
  expect(deals()).toMatchObject({ ids: [], isSettled: false });
  await waitFor(() =>
    expect(deals()).toEqual({ ids, isSettled: true, isAroundMe: expected.length === 1 && !!position }),
  );
  expect(sent()).toEqual(expected);
});

test("what failed, or was cancelled by the map, loads again when the guest comes back", async () => {
  load.mockReturnValueOnce(new Promise(() => {}));
  const deals = open(null);
  await waitFor(() => expect(load).toHaveBeenCalledTimes(1));
  await act(async () => {
    await cancelHotelSearches();
    // The hook hears of it a little later.
    await new Promise((resolve) => setTimeout(resolve));
  });
  expect(deals()).toMatchObject({ ids: [], isSettled: false });

  load.mockRejectedValueOnce(new Error());
  await comeBack();
  await waitFor(() => expect(deals()).toMatchObject({ ids: [], isSettled: true }));
  load.mockResolvedValueOnce(found(hotel(1)));
  await comeBack();
  await waitFor(() => expect(deals().ids).toEqual([1]));
  await comeBack();
  expect(load).toHaveBeenCalledTimes(3);
});

test("without a connection nothing is settled; with one, the deals load", async () => {
  const isOnline = jest.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  load.mockRejectedValueOnce(new AxiosError());
  const deals = open(null);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(deals()).toMatchObject({ ids: [], isSettled: false });
  load.mockResolvedValueOnce(found(hotel(1)));
  isOnline.mockReturnValue(true);
  act(() => void window.dispatchEvent(new Event("online")));
  await waitFor(() => expect(deals()).toMatchObject({ ids: [1], isSettled: true }));
  isOnline.mockRestore();
});

test("with a connection, deals whose answer was lost keep nobody waiting", async () => {
  load.mockRejectedValueOnce(new AxiosError());
  const deals = open(null);
  await waitFor(() => expect(deals()).toMatchObject({ ids: [], isSettled: true }));
});

test("a guest who comes back elsewhere keeps the last deals until others are found", async () => {
  load.mockResolvedValueOnce(found(hotel(1)));
  const deals = open(HERE);
  await waitFor(() => expect(deals()).toMatchObject({ ids: [1], isSettled: true }));

  load.mockRejectedValueOnce(new AxiosError()).mockRejectedValueOnce(new AxiosError());
  deals.moveTo({ latitude: 45.76, longitude: 4.84 });
  expect(deals.getPosition()).toBe(HERE);
  await waitFor(() => expect(load).toHaveBeenCalledTimes(3));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(deals()).toEqual({ ids: [1], isSettled: true, isAroundMe: true });

  load.mockResolvedValue(found(hotel(2)));
  await comeBack();
  await waitFor(() => expect(deals().ids).toEqual([2]));
});

test("moves on past the market's cut-off and overnight, and shows what it has meanwhile", async () => {
  load.mockResolvedValue(found(hotel(1)));
  const deals = open(null);
  await waitFor(() => expect(deals().ids).toEqual([1]));
  // On the second morning the day is still the one of the evening before.
  for (const now of [new Date(2026, 2, 10, 15, 1), new Date(2026, 2, 11, 9), new Date(2026, 2, 12, 9)]) {
    jest.setSystemTime(now);
    await comeBack();
    expect(deals().ids).toEqual([1]);
    await waitFor(() => expect(deals().isSettled).toBe(true));
  }
  expect(sent()).toEqual([IN_CITY, `${PARIS} 2026-03-11`, `${PARIS} 2026-03-11`, `${PARIS} 2026-03-12`]);
});

test("deals of a day that has passed stay while others are awaited, and go for good once those have failed", async () => {
  load.mockResolvedValueOnce(found(hotel(1)));
  const deals = open(null);
  await waitFor(() => expect(deals().ids).toEqual([1]));
  // Past the cut-off tomorrow's fail: today's can still be booked.
  load.mockRejectedValueOnce(new Error());
  jest.setSystemTime(new Date(2026, 2, 10, 15, 1));
  await comeBack();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(deals().ids).toEqual([1]);

  let fail = (_: Error) => {};
  load.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  jest.setSystemTime(new Date(2026, 2, 12, 9));
  await comeBack();
  expect(deals().ids).toEqual([1]);
  fail(new Error());
  await waitFor(() => expect(deals()).toMatchObject({ ids: [], isSettled: true }));
  load.mockReturnValueOnce(new Promise(() => {}));
  await comeBack();
  expect(deals().ids).toEqual([]);
});
