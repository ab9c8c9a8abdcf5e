import { useQuery } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { subscribeToClock } from "@/design-system/calendars/useToday";
import { readClockIn } from "@/i18n/clocks";
import { toISODateTimeWithOffset } from "@/i18n/dates";
import { useGuestKey } from "@/queries/hookOptions";
import { hotelQuery } from "@/queries/useHotel";

type Booked = Pick<TunnelBookingDTO, "hotel" | "cancellationPolicy">;

/** The hotel's time zone, which a booking doesn't name, for one whose free cancellation has a deadline. */
export function useTimezoneAtHotel({ hotel, cancellationPolicy }: Booked): string | null | undefined {
  const { data: timezone } = useQuery({
    ...hotelQuery(hotel?.slug ?? "", useGuestKey()),
    staleTime: Infinity,
    enabled: !!hotel?.slug && cancellationPolicy?.type === "flex-cancellation",
    select: (details) => details.timezone,
  });
  return timezone;
}

/**
 * What a clock at the hotel shows, as "yyyy-MM-ddTHH:mm". Until the time zone is known, and where it can't be, it is the
 * device's clock.
 */
export function readClockAtHotel(timezone: string | null | undefined): string {
  const now = new Date();
  return readClockIn(timezone, now) ?? toISODateTimeWithOffset(now).slice(0, 16);
}

/** The same for a component, which follows it. */
export function useClockAtHotel(booking: Booked): string {
  const timezone = useTimezoneAtHotel(booking);
  return useSyncExternalStore(subscribeToClock, () => readClockAtHotel(timezone));
}
