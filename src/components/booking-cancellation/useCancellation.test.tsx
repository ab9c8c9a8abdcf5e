import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";

import { cancelBooking } from "@/api/bookings/cancelBooking";
import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getCancellationLine } from "@/components/price-breakdown/cancellationLine";
import { useModalStack } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";
import { createQueryClient } from "@/queries/queryClient";

import { useCancellation } from "./useCancellation";

jest.mock("@/api/bookings/cancelBooking");
jest.mock("@/api/bookings/getBooking");

const lost = () => Object.assign(new Error("Network Error"), { isAxiosError: true });
const at = (time: string) => new Date(`2026-06-14T${time}:00`);
const booking = {
  bookingUuid: "b1",
  marking: "confirmed",
  cancellationPolicy: { type: "flex-cancellation", limitDates: ["2026-06-14T18:00:00+02:00"] },
} as TunnelBookingDTO;
const reason = { reasonCode: "OTHER", reasonMessage: "" };
const freeUntilSix = getCancellationLine(booking, intlShape, "2026-06-14T17:50")?.text;

const getAlert = () => useModalStack.getState().entries.at(-1)!.params;

function setUp(time: string) {
  jest.useFakeTimers({ now: at(time) });
  useModalStack.setState({ entries: [] });
  jest.mocked(cancelBooking).mockReset().mockRejectedValueOnce(lost());
  jest.mocked(getBooking).mockReset().mockRejectedValue(lost());
  const client = createQueryClient();
  const end = { onCancelled: jest.fn(), onReplaced: jest.fn() };
  const { result } = renderHook(() => useCancellation(booking, end), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return async (press: () => void) => {
    await act(async () => {
      press();
      await jest.advanceTimersByTimeAsync(30_000);
    });
    return result.current;
  };
}

test.each([
  ["17:59", 2, false],
  ["18:02", 1, true],
])("checked again at %s, what was free until 18:00 is sent %i times in all", async (time, count, isOver) => {
  const after = setUp("17:57");
  const { cancel } = await after(() => {});
  await after(() => void cancel(reason, freeUntilSix));
  jest.setSystemTime(at(time));
  jest.mocked(getBooking).mockResolvedValue(booking);
  await after(getAlert().buttons![0]!.onPress!);
  expect(cancelBooking).toHaveBeenCalledTimes(count);
  expect(getAlert().body === "Free cancellation has ended").toBe(isOver);
});

test("terms that change while the guest is asked whether they are sure aren't theirs", async () => {
  const after = setUp("18:01");
  const { cancel } = await after(() => {});
  await after(() => void cancel(reason, freeUntilSix));
  expect(cancelBooking).not.toHaveBeenCalled();
  expect(getAlert().body).toBe("Free cancellation has ended");
});
