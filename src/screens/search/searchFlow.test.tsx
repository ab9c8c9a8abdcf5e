import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import { AxiosError, type InternalAxiosRequestConfig } from "axios";
import type { ReactNode } from "react";

import { initSearchClient } from "@/api/clients";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { productAnalytics } from "@/platform/product-analytics";
import { createQueryClient } from "@/queries/queryClient";
import { changeSearch } from "@/services/search/changeSearch";
import { useActionSearchTagStore, type SearchActionTag } from "@/stores/useActionSearchTagStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useLumivaleStore } from "@/stores/useLumivaleStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useSortMethodStore } from "@/stores/useSortMethodStore";
import { useUserStore } from "@/stores/useUserStore";

import { toLoadedPages } from "./carousel/resultPages";
import { useCarouselPages, type PageTurn } from "./carousel/useCarouselPages";
import { useHotelSearch } from "./request/useHotelSearch";
import { getSearchOutcome, mergePages } from "./results/searchOutcome";
import { useResultHandling } from "./results/useResultHandling";

const PARIS = "france/ile-de-france/paris";
const NO_PAGES: ListHotelsOutput[] = [];

/** Three pages of two hotels, in an order that the server names. */
const getAnswer = async ({ page }: { page: number }) => ({
  hotels: [{ id: 10 * page }, { id: 10 * page + 1 }],
  pagination: { page, lastPage: 3, total: 6 },
  sortMethod: "by-heart",
  sortMethodVersion: "1234567890",
  isSearchPageStatic: true,
});
const answer = jest.fn(getAnswer);

let selected: number | undefined;
let isScreenFocused: boolean;

const view = {
  viewState: "mapList" as const,
  searchListRef: { current: null },
  switchToMapList: jest.fn(),
  switchToListImmediate: jest.fn(),
  onResetViewState: jest.fn(() => void (selected = undefined)),
  trackSearchSwitch: jest.fn(),
};
const setSelected = jest.fn((hotelId: number) => void (selected = hotelId));

function useSearchFlow() {
  const position = useGeolocationStore((state) => state.geolocation);
  const { query, search, shownSearch } = useHotelSearch({
    position,
    isMapCharged: true,
    isPricesIncludeAllTaxesUs: false,
  });
  const pages = query.data?.pages ?? NO_PAGES;
  const carousel = useCarouselPages({
    pages,
    search,
    shownSearch,
    selected,
    setSelected,
    hasNextPage: query.hasNextPage,
    loadNextPage: async () => toLoadedPages(await query.fetchNextPage({ cancelRefetch: false })),
  });
  useResultHandling({
    search,
    outcome: getSearchOutcome(query),
    isFetching: query.isFetching,
    pages,
    results: mergePages(pages),
    view: { ...view, selected },
    isScreenFocused,
    position,
    keepSelected: carousel.keepSelected,
    getFreshSelection: () => undefined,
  });
  return { query, carousel };
}

async function openSearch() {
  const client = createQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(useSearchFlow, { wrapper });
  /** An answer is told a turn after it came, and may lead to another search. */
  async function settle() {
    let quietTurns = 0;
    while (quietTurns < 2) {
      await act(() => new Promise((resolve) => setTimeout(resolve)));
      quietTurns = client.isFetching() > 0 ? 0 : quietTurns + 1;
    }
  }
  await settle();
  return { result, settle };
}

const search = (change: object, cause?: SearchActionTag) =>
  changeSearch(cause, (params) => ({ ...params, ...change }));

const sentActions = () =>
  jest
    .mocked(productAnalytics.track)
    .mock.calls.filter(([name]) => name === "search_results")
    .map(([, payload]) => [payload?.action, payload?.page]);

beforeEach(() => {
  jest.clearAllMocks();
  selected = undefined;
  isScreenFocused = true;
  jest.spyOn(productAnalytics, "track").mockImplementation();
  const adapter = async (config: InternalAxiosRequestConfig) =>
    ({ config, status: 200, data: await answer(config.params) }) as never;
  initSearchClient("http://api", { adapter });
  useSearchParamStore.setState({ searchParams: { placeSlug: PARIS, checkinDate: "2031-05-04" } });
  useActionSearchTagStore.setState({ action: "first_load" });
});

afterEach(() => jest.useRealTimers());

test("searches anew only when the guest changes something", async () => {
  const { settle } = await openSearch();
  expect(answer).toHaveBeenCalledTimes(1);
  expect(useSortMethodStore.getState().sortMethodPlaceSlug).toHaveLength(1);

  act(() => useGeolocationStore.getState().setGeolocation({ latitude: 48, longitude: 2 }));
  act(() => useSortMethodStore.getState().createSortMethodDynamic("other", "7"));
  await settle();
  expect(answer).toHaveBeenCalledTimes(1);

  const changes = [
    () => search({ duration: 3 }),
    () => useLumivaleStore.getState().activateSuperFilter(),
    () => useUserStore.getState().setCurrency("USD"),
  ];
  for (const change of changes) {
    act(change);
    await settle();
  }
  expect(answer).toHaveBeenCalledTimes(4);
  expect(answer).toHaveBeenLastCalledWith(
    expect.objectContaining({ sort: "by-heart", sortMethodVersion: "1234567", lumivaleOffer: true }),
  );
});

test("asks with the time of the change, whatever was changed", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { settle } = await openSearch();
  const changes: [string, () => void][] = [
    ["11:00", () => search({ duration: 4 })],
    ["15:00", () => useUserStore.getState().setCurrency("GBP")],
  ];
  for (const [time, change] of changes) {
    jest.setSystemTime(new Date(`2031-05-04T${time}:00`));
    act(change);
    await settle();
    expect(answer).toHaveBeenLastCalledWith(expect.objectContaining({ userCurrentTime: time }));
  }
});

test("asked again hours later, the search tells the new time and leaves the view as it is", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  jest.setSystemTime(new Date("2031-05-04T09:00:00"));
  const { result, settle } = await openSearch();
  await act(async () => void (await result.current.carousel.turnToNextPage(() => true)));

  jest.setSystemTime(new Date("2031-05-04T14:50:00"));
  // A hotel of the first page is sold out, and the others move up.
  for (const [page, ids] of [[11, 20], [21]].entries()) {
    const hotels = ids.map((id) => ({ id }));
    answer.mockImplementationOnce(async () => ({ ...(await getAnswer({ page: page + 1 })), hotels }));
  }
  await act(async () => void (await result.current.query.refetch()));
  await settle();
  expect(answer.mock.calls.slice(-2)).toEqual(
    [1, 2].map((page) => [expect.objectContaining({ page, userCurrentTime: "14:50" })]),
  );
  expect(selected).toBe(20);
  expect(result.current.carousel.hotels.map(({ id }) => id)).toEqual([11, 20]);
  expect(view.onResetViewState).not.toHaveBeenCalled();
  // By the first answer alone.
  expect(view.switchToMapList).toHaveBeenCalledTimes(1);
});

test("under another screen, an answer closes the card of a hotel that it lacks, and no other", async () => {
  [selected, isScreenFocused] = [11, false];
  const { settle } = await openSearch();
  act(() => search({ checkinDate: "2031-05-05" }, "date_change"));
  await settle();
  expect(view.onResetViewState).not.toHaveBeenCalled();

  answer.mockImplementationOnce(async (request) => ({ ...(await getAnswer(request)), hotels: [{ id: 10 }] }));
  act(() => search({ checkinDate: "2031-05-06" }, "date_change"));
  await settle();
  expect(view.onResetViewState).toHaveBeenCalledTimes(1);
});

test("tells of each change once, of further pages and of changes that change nothing never", async () => {
  const { result, settle } = await openSearch();
  // From now on the place is sorted as the server did, which is one more search.
  act(() => search({}));
  await settle();
  await act(async () => void (await result.current.query.fetchNextPage()));

  act(() => search({}, "top_filter"));
  await act(async () => void (await result.current.query.fetchNextPage()));
  expect(sentActions()).toEqual([["first_load", 1]]);

  act(() => search({ checkinDate: "2031-05-05" }, "date_change"));
  await settle();
  expect(sentActions()).toEqual([
    ["first_load", 1],
    ["date_change", 1],
  ]);
});

test("turns the carousel once the next page is there, and only in the same search", async () => {
  const { result } = await openSearch();
  const turn = (isAwaited = true) => result.current.carousel.turnToNextPage(() => isAwaited);
  const ids = () => result.current.carousel.hotels.map(({ id }) => id);

  const tap = (hotelId: number) =>
    act(() => {
      selected = hotelId;
      result.current.carousel.pinHotel(hotelId);
    });

  let turned: Promise<PageTurn> | undefined;
  act(() => void (turned = turn()));
  expect(ids()).toEqual([10, 11]);
  await act(async () => expect(await turned).toBe("turned"));
  expect(ids()).toEqual([20, 21]);
  expect(setSelected).toHaveBeenLastCalledWith(20);

  const failure = new Error("no network");
  answer.mockRejectedValueOnce(failure).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  await act(async () => expect(await turn()).toBe("failed"));
  expect(ids()).toEqual([20, 21]);

  act(() => void (turned = turn()));
  act(() => search({ duration: 5 }));
  // The old page stays, and with it its markers, until the new search has an answer.
  expect(ids()).toEqual([20, 21]);
  await act(async () => expect(await turned).toBe("none"));
  await waitFor(() => expect(ids()).toEqual([10, 11]));

  tap(11);
  expect(ids()).toEqual([11, 10]);
  act(() => search({ duration: 6 }));
  await waitFor(() => expect(ids()).toEqual([10, 11]));

  // Tapped while the search runs, the hotel stays in front of its results.
  act(() => search({ duration: 7 }));
  tap(11);
  await waitFor(() => expect(result.current.query.isPlaceholderData).toBe(false));
  expect(ids()).toEqual([11, 10]);

  // The guest has swiped back before the next page came.
  await act(async () => expect(await turn(false)).toBe("none"));
  expect(ids()).toEqual([11, 10]);
});

test("passes over a page without hotels, and offers none behind the last that has some", async () => {
  const withoutHotels = async (request: { page: number }) => ({ ...(await getAnswer(request)), hotels: [] });
  const { result, settle } = await openSearch();
  const { carousel } = result.current;
  answer.mockImplementationOnce(withoutHotels);
  await act(async () => expect(await carousel.turnToNextPage(() => true)).toBe("turned"));
  const see = () => {
    const { hotels, hasPrevPage, hasNextPage } = result.current.carousel;
    return [hotels.map(({ id }) => id), hasPrevPage, hasNextPage];
  };
  expect(see()).toEqual([[30, 31], true, false]);
  act(() => result.current.carousel.turnToPreviousPage());
  expect(see()).toEqual([[10, 11], false, true]);

  act(() => search({ duration: 3 }));
  await settle();
  answer.mockImplementationOnce(withoutHotels).mockImplementationOnce(withoutHotels);
  await act(async () => expect(await result.current.carousel.turnToNextPage(() => true)).toBe("none"));
  expect(see()).toEqual([[10, 11], false, false]);
});

test("a place without hotels isn't filtered by what the last one has", async () => {
  const aggregations = { stars: { buckets: [{ key: 4, doc_count: 2 }] } };
  answer.mockImplementationOnce(async (request) => ({ ...(await getAnswer(request)), aggregations }));
  const { settle } = await openSearch();
  expect(useSearchParamStore.getState().aggregations).toEqual(aggregations);
  const nothing = { status: 404, data: {} } as never;
  answer.mockRejectedValueOnce(new AxiosError("", "", undefined, undefined, nothing));
  act(() => search({ placeSlug: "france/creuse/gueret" }));
  await settle();
  expect(useSearchParamStore.getState().aggregations).toBeUndefined();
});
