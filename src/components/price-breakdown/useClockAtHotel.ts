import { useQuery } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { subscribeToClock } from "@/design-system/calendars/useToday";
import { readClockIn } from "@/i18n/clocks";
import { toISODateTimeWithOffset } from "@/i18n/dates";
import { useGuestKey } from "@/queries/hookOptions";
import { hotelQuery } from "@/queries/useHotel";

type Booked = Pick<TunnelBookingDTO, "hotel" | "cancellationPolicy">;

/**
 * What a clock at the hotel shows, as "yyyy-MM-ddTHH:mm", for a booking whose free cancellation has a deadline. A booking
 * doesn't name its hotel's time zone: until that is known, and where it can't be, it is the device's clock.
 */
export function useClockAtHotel({ hotel, cancellationPolicy }: Booked): string {
  const { data: timezone } = useQuery({
    ...hotelQuery(hotel?.slug ?? "", useGuestKey()),
    staleTime: Infinity,
    enabled: !!hotel?.slug && cancellationPolicy?.type === "flex-cancellation",
    select: (details) => details.timezone,
  });
  return useSyncExternalStore(subscribeToClock, () => {
    const now = new Date();
    return readClockIn(timezone, now) ?? toISODateTimeWithOffset(now).slice(0, 16);
  });
}
