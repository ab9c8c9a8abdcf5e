import { useQuery } from "@tanstack/react-query";

import { getBooking } from "@/api/bookings/getBooking";
import type { DetailBooking } from "@/api/schemas/booking";

import {
  keepsPrevious,
  KEY_CURRENCY,
  KEY_LANGUAGE,
  noMountReload,
  withHonestSuccess,
  type HookOptions,
} from "./hookOptions";

export function useDetailBooking(
  { bookingUUID }: { bookingUUID: string },
  options?: HookOptions<DetailBooking>,
  language: string = KEY_LANGUAGE,
  currency: string = KEY_CURRENCY,
) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["booking", "detail", bookingUUID, language, currency],
      queryFn: async () => ({ booking: await getBooking({ bookingUUID }) }),
      retry: false,
      ...keepsPrevious,
      ...noMountReload,
      ...options,
    }),
  );
}
