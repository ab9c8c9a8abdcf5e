import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";

import type { Order } from "./createPayments";

type Ordered = Pick<TunnelBookingDTO, "bookingUuid" | "checkinDate"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "id" | "name">;
};

/** An order with what names it to its guest. */
export const toOrder = (
  { bookingUuid, checkinDate, hotel }: Ordered,
  offerType: ParentOfferType,
): Order & Required<Pick<Order, "stay">> => ({
  bookingUuid,
  offerType,
  stay: { hotelId: hotel.id, hotelName: hotel.name, checkinDate: checkinDate.slice(0, 10) },
});
