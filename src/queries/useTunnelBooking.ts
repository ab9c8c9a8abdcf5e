import { useQuery } from "@tanstack/react-query";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { useGuestKey, noMountReload, type HookOptions, withOptions } from "./hookOptions";
import { loadTunnelBooking, type TunnelBookingInput } from "./loadTunnelBooking";

export const tunnelBookingKey = ["tunnel", "booking"] as const;

/**
 * The booking that the checkout is about, or the preview of one that doesn't exist yet. It keeps no data of another
 * booking meanwhile: what it holds is confirmed to the guest and counted as a purchase.
 */
export function useTunnelBooking(
  input: TunnelBookingInput,
  options?: HookOptions<TunnelBookingDTO>,
  language?: string,
) {
  return useQuery({
    queryKey: [...tunnelBookingKey, input, ...useGuestKey(language)],
    queryFn: () => loadTunnelBooking(input),
    staleTime: Infinity,
    gcTime: Infinity,
    retry: false,
    ...noMountReload,
    ...withOptions({ meta: { isOfAccount: true } }, options),
  });
}
