import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { loadUserBookings } from "@/api/users/listUserBookings";
import { useAuthStore } from "@/stores/useAuthStore";

import { createQueryClient } from "./queryClient";
import { useUserBookings } from "./useUserBookings";

jest.mock("@/api/users/listUserBookings");
jest.mock("@/errors/captureSentryError");

const load = jest.mocked(loadUserBookings);
const answer = (page: number, ...uuids: string[]) => ({
  bookings: uuids.map((bookingUuid) => ({ bookingUuid }) as TunnelBookingDTO),
  pagination: { page, lastPage: 2, itemsPerPage: 2, total: 4 },
});

async function open(period: "future" | "past") {
  await useAuthStore.whenLoaded;
  useAuthStore.setState({ isLoggedIn: true, data: { tokenBase64: "token" } as never });
  const client = createQueryClient();
  const { result } = renderHook(() => useUserBookings(period), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const shown = () => result.current.bookings?.map(({ bookingUuid }) => bookingUuid).join(" ");
  return { client, result, shown };
}

test("a load that fails is no empty list, and takes nothing away from what is shown", async () => {
  const offline = new Error("offline");
  load.mockRejectedValue(offline);
  const { client, result, shown } = await open("future");

  await waitFor(() => expect(result.current.error).toBe(offline));
  expect(result.current.bookings).toBeUndefined();

  // "b" has moved to the second page between the two answers.
  load.mockResolvedValueOnce(answer(1, "a", "b")).mockResolvedValueOnce(answer(2, "b", "c"));
  act(() => void result.current.refetch());
  await waitFor(() => expect(shown()).toBe("a b"));
  act(() => void result.current.loadMore());
  await waitFor(() => expect([shown(), result.current.hasNextPage]).toEqual(["a b c", false]));

  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.error).toBe(offline));
  expect(shown()).toBe("a b c");
  client.clear();
});

const stay = (bookingUuid: string, checkinDate: string, isPassed: boolean) =>
  ({ bookingUuid, checkinDate, isPassed }) as TunnelBookingDTO;

test.each([
  ["future", "2026-03-09", "tonight ended-today ahead"],
  ["past", "2026-03-10", "over cancelled"],
] as const)("half an hour after midnight, %s stays", async (period, day, expected) => {
  jest.useFakeTimers({
    now: new Date(2026, 2, 10, 0, 30),
    doNotFake: ["setTimeout", "setInterval", "queueMicrotask"],
  });
  const over = stay("over", "2026-03-09", true);
  const tonight = stay("tonight", "2026-03-09", false);
  const cancelled = stay("cancelled", "2026-03-02", false);
  const [endedToday, ahead] = [stay("ended-today", "2026-03-10", true), stay("ahead", "2026-03-11", false)];
  const pages = period === "future" ? [[over], [tonight, endedToday, ahead]] : [[tonight], [over, cancelled]];
  load.mockReset().mockImplementation(async ({ params: { page = 1 } }) => ({
    ...answer(page),
    bookings: pages[page - 1]!,
  }));
  const { client, shown } = await open(period);
  // A first page with nothing of the list isn't the whole list.
  await waitFor(() => expect(shown()).toBe(expected));
  expect(Object.values(load.mock.calls[0]![0].params)).toContain(day);
  client.clear();
  jest.useRealTimers();
});
