import { useQuery } from "@tanstack/react-query";

import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { KEY_CURRENCY, KEY_LANGUAGE, noMountReload, type HookOptions } from "./hookOptions";
import { loadTunnelBooking, type TunnelBookingInput } from "./loadTunnelBooking";

/**
 * The booking that the checkout is about, or the preview of one that doesn't exist yet. It keeps no data of another
 * booking meanwhile: what it holds is confirmed to the guest and counted as a purchase.
 */
export function useTunnelBooking(
  input: TunnelBookingInput,
  options?: HookOptions<TunnelBookingDTO>,
  language: string = KEY_LANGUAGE,
) {
  return useQuery({
    queryKey: ["tunnel", "booking", input, language, KEY_CURRENCY],
    queryFn: () => loadTunnelBooking(input),
    staleTime: Infinity,
    gcTime: Infinity,
    retry: false,
    ...noMountReload,
    ...options,
  });
}
