import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import type { Stay } from "@/stores/useOpenOrdersStore";

type Booked = Pick<TunnelBookingDTO, "checkinDate"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "id" | "name">;
};

export const toStay = ({ checkinDate, hotel }: Booked): Stay => ({
  hotelId: hotel.id,
  hotelName: hotel.name,
  checkinDate: checkinDate.slice(0, 10),
});

/** An order with what names it to its guest. */
export const toOrder = (booking: Booked & { bookingUuid: string }, offerType: ParentOfferType) => ({
  bookingUuid: booking.bookingUuid,
  offerType,
  stay: toStay(booking),
});
