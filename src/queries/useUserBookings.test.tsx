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

test("a load that fails is no empty list, and takes nothing away from what is shown", async () => {
  await useAuthStore.whenLoaded;
  useAuthStore.setState({ isLoggedIn: true, data: { tokenBase64: "token" } as never });
  const offline = new Error("offline");
  load.mockRejectedValue(offline);
  const client = createQueryClient();
  const { result } = renderHook(() => useUserBookings("future"), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const shown = () => result.current.bookings?.map(({ bookingUuid }) => bookingUuid).join(" ");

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
