import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { getTunnelCommercialType, useTunnelStore, type TunnelContext } from "./useTunnelStore";

const context = { commercialType: "daypass", quantity: 2 } as TunnelContext;
const booking = { offer: { commercialType: "zelmor" } } as TunnelBookingDTO;

test("starts a new checkout without the previous one's booking", () => {
  const { setBooking, setBookingUuid, setContext, setSourceStack, reset } = useTunnelStore.getState();
  expect(getTunnelCommercialType()).toBeUndefined();

  setSourceStack("FAVORITES");
  setContext({ ...context, commercialType: "zelmor" });
  setBooking(booking);
  setBookingUuid("b1");
  setContext(context);
  expect(useTunnelStore.getState()).toMatchObject({
    context,
    booking: undefined,
    bookingUuid: undefined,
    sourceStack: "FAVORITES",
  });
  expect(getTunnelCommercialType()).toBe("daypass");

  setBooking(booking);
  expect(getTunnelCommercialType()).toBe("zelmor");

  reset();
  expect(useTunnelStore.getState()).toMatchObject({
    context: undefined,
    booking: undefined,
    sourceStack: undefined,
  });
});
