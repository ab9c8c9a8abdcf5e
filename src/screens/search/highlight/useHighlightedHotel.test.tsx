import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import { AxiosError, type InternalAxiosRequestConfig } from "axios";
import type { ReactNode } from "react";

import { initSearchClient } from "@/api/clients";
import { createQueryClient } from "@/queries/queryClient";
import { useSearchHighlightStore } from "@/stores/useSearchHighlightStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { useHighlightedHotel } from "./useHighlightedHotel";

jest.mock("expo-router", () => ({
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));

const CARD = { id: 7, position: { lat: 48, lon: 2 }, offerAvailabilities: { timeslots: [{}] } };
const NO_PAGES: never[] = [];

type Outcome = "lost" | 404 | 200;

/** Opens the search of a link whose hotel's requests end like this, one after the other; the last goes on. */
function follow(outcomes: Outcome[], card: object = CARD) {
  const days: (string | undefined)[] = [];
  const adapter = async (config: InternalAxiosRequestConfig) => {
    days.push(config.params.checkinDate);
    const status = outcomes.length > 1 ? outcomes.shift()! : outcomes[0]!;
    if (status === "lost") throw new AxiosError("Network Error", AxiosError.ERR_NETWORK, config);
    if (status === 200) return { config, status, data: card } as never;
    throw new AxiosError("", "", config, undefined, { config, status, data: {} } as never);
  };
  initSearchClient("http://api", { adapter });
  const searchParams = { placeSlug: "paris", checkinDate: "2031-05-04" };
  useSearchParamStore.setState({ searchParams });
  useSearchHighlightStore.setState({ highlight: { hotelId: CARD.id, searchParams } });
  const client = createQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(() => useHighlightedHotel(NO_PAGES, false, 1000), { wrapper });
  const see = () => [result.current.highlightedHotel?.id, result.current.isUnavailable];
  return { days, see, isLoading: () => client.isFetching() > 0 };
}

const DAY = "2031-05-04";

test.each<[string, Outcome[], unknown[], unknown[]]>([
  ["an answer that was lost once", ["lost", 200], [7, false], [DAY, DAY]],
  ["a refusal for the day", [404, 200], [7, true], [DAY, undefined]],
  ["no answer at all", ["lost"], [undefined, false], [DAY, DAY, DAY]],
])("the hotel of a link after %s", async (_case, outcomes, seen, days) => {
  const hotel = follow(outcomes);
  await waitFor(() => expect([hotel.days, hotel.isLoading()]).toEqual([days, false]));
  expect(hotel.see()).toEqual(seen);
});

test("a hotel that sells day passes alone can be booked", async () => {
  const hotel = follow([200], { ...CARD, isBookable: true, offerAvailabilities: null });
  await waitFor(() => expect(hotel.see()).toEqual([7, false]));
});

test("loads the hotel again that failed, once its guest is back, and again when it has grown old", async () => {
  const hotel = follow(["lost", "lost", "lost", 200]);
  await waitFor(() => expect([hotel.days.length, hotel.isLoading()]).toEqual([3, false]));
  const comeBack = () => act(() => void document.dispatchEvent(new Event("visibilitychange")));
  comeBack();
  await waitFor(() => expect(hotel.see()).toEqual([7, false]));
  const later = Date.now() + 2000;
  jest.spyOn(Date, "now").mockReturnValue(later);
  comeBack();
  await waitFor(() => expect(hotel.days).toHaveLength(5));
  jest.restoreAllMocks();
});
