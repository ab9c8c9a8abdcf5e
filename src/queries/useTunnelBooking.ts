import { useQuery } from "@tanstack/react-query";

import { getBooking } from "@/api/bookings/getBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { useGuestKey } from "./hookOptions";
import { readOutcome } from "./readOutcome";

export const tunnelBookingKey = ["tunnel", "booking"] as const;

interface TunnelBookingInput {
  bookingUUID: string;
  /** Whether the server may still be at work on it. */
  mayGoOn?: (booking: TunnelBookingDTO) => boolean;
}

/**
 * A booking that should stand by now, from the server at every arrival: what the checkout knew of it is older than its
 * payment. It keeps no data of another booking meanwhile, since what it holds is confirmed to the guest.
 */
export function useTunnelBooking({ bookingUUID, mayGoOn = () => true }: TunnelBookingInput) {
  return useQuery({
    queryKey: [...tunnelBookingKey, bookingUUID, ...useGuestKey()],
    queryFn: ({ signal }) =>
      readOutcome(() => getBooking({ bookingUUID }), {
        isWanted: (booking) => !signal.aborted && mayGoOn(booking),
      }),
    enabled: bookingUUID !== "",
    staleTime: 0,
    gcTime: 0,
    refetchOnMount: "always",
    retry: false,
    meta: { isOfAccount: true, errorMessage: "Error while loading the confirmed booking" },
  });
}
