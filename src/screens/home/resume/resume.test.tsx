import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";

import { listHotelsById } from "@/api/hotels/listHotelsById";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { loadUserBookings } from "@/api/users/listUserBookings";
import { todayISODate } from "@/i18n/dates";
import { bookingsKey } from "@/queries/bookingsKey";
import { queryClient } from "@/queries/queryClient";
import { useAuthStore } from "@/stores/useAuthStore";
import { useResumeSearchStore } from "@/stores/useResumeSearchStore";

import { useNextStay } from "./useNextStay";
import { useResumeHotels } from "./useResumeHotels";

jest.mock("expo-router", () => ({
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));
jest.mock("@/api/hotels/listHotelsById");
jest.mock("@/api/users/listUserBookings");
jest.mock("@/errors/captureSentryError");

const loadBookings = jest.mocked(loadUserBookings);
const loadHotels = jest.mocked(listHotelsById);

const stay = { bookingUuid: "ahead", checkinDate: todayISODate(), marking: "confirmed" } as TunnelBookingDTO;
const answer = (...bookings: TunnelBookingDTO[]) =>
  ({ bookings }) as Awaited<ReturnType<typeof loadUserBookings>>;
const blockOf = (bookingUuid: string) => ({ bookingUuid, blockedUntil: "2000-01-01T00:00:00.000Z" });
const getBlock = () => useResumeSearchStore.getState().upcomingBlock?.bookingUuid;

async function open({ guest, left = [] }: { guest?: string; left?: number[] }) {
  await Promise.all([useAuthStore.whenLoaded, useResumeSearchStore.whenLoaded]);
  const data = guest ? { tokenBase64: guest, user: { uuid: guest } } : null;
  useAuthStore.setState({ isLoggedIn: !!guest, data: data as never });
  const { ensureOwner, addAbandonedTunnelHotel, setUpcomingBlock } = useResumeSearchStore.getState();
  ensureOwner("nobody");
  for (const id of left) addAbandonedTunnelHotel({ id, slug: "" }, "user:noor");
  if (left.length > 0) setUpcomingBlock(blockOf("known"));
  const { result } = renderHook(
    () => {
      const { nextStay, isSettled } = useNextStay();
      const resume = useResumeHotels(isSettled && !nextStay);
      return {
        stay: nextStay?.bookingUuid,
        hotels: resume.hotels.map(({ id }) => id),
        isReady: isSettled && resume.isSettled,
      };
    },
    { wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider> },
  );
  return () => result.current;
}

beforeEach(() => {
  queryClient.clear();
  loadBookings.mockReset().mockResolvedValue(answer());
  loadHotels
    .mockReset()
    .mockImplementation(async ({ ids }) =>
      ids.map((id) => ({ id, isBookable: id !== 2 }) as HotelCardDTO).reverse(),
    );
});

test("a stay ahead takes the place of the hotels, which aren't even asked for", async () => {
  loadBookings.mockResolvedValueOnce(answer(stay));
  const shown = await open({ guest: "noor", left: [1] });
  expect(shown().isReady).toBe(false);
  await waitFor(() => expect(shown()).toEqual({ stay: "ahead", hotels: [], isReady: true }));
  expect(getBlock()).toBe("ahead");
  expect(loadHotels).not.toHaveBeenCalled();

  // A load that fails takes neither card nor block away.
  loadBookings.mockRejectedValueOnce(new Error());
  await act(() => queryClient.invalidateQueries({ queryKey: bookingsKey }));
  expect(loadBookings).toHaveBeenCalledTimes(2);
  expect([shown().stay, getBlock()]).toEqual(["ahead", "ahead"]);
});

test("a stay that another screen has loaded blocks the list, too", async () => {
  loadBookings.mockResolvedValue(answer(stay));
  const shown = await open({ guest: "noor" });
  await waitFor(() => expect(shown().stay).toBe("ahead"));
  await act(() => open({ guest: "noor" }));
  expect(getBlock()).toBe("ahead");
});

test("without one, the hotels that can still be booked, the last one first", async () => {
  const shown = await open({ guest: "noor", left: [1, 2, 3] });
  await waitFor(() => expect(shown()).toEqual({ stay: undefined, hotels: [3, 1], isReady: true }));
  expect(loadHotels.mock.calls).toEqual([[{ ids: [3, 2, 1] }]]);
  expect(getBlock()).toBeUndefined();
});

test("where nobody can tell, the block stays as it was and the hotels show", async () => {
  loadBookings.mockRejectedValue(new Error());
  const shown = await open({ guest: "noor", left: [1] });
  await waitFor(() => expect(shown()).toEqual({ stay: undefined, hotels: [1], isReady: true }));
  expect(getBlock()).toBe("known");
});

test.each([undefined, "camille"])("nothing of another guest: %s", async (guest) => {
  const shown = await open({ guest, left: [1] });
  await waitFor(() => expect(shown()).toEqual({ stay: undefined, hotels: [], isReady: true }));
  expect(loadHotels).not.toHaveBeenCalled();
  expect(useResumeSearchStore.getState().entries).toEqual([]);
});
