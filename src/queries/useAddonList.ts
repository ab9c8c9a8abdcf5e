import { useQuery } from "@tanstack/react-query";

import { getAddonList } from "@/api/bookings/getAddonList";
import type { AddonListItemDTO } from "@/api/schemas/bookings";

import { useGuestKey, type HookOptions } from "./hookOptions";

export function useAddonList(options?: HookOptions<AddonListItemDTO[]>) {
  return useQuery({
    queryKey: ["addons", "list", ...useGuestKey()],
    queryFn: getAddonList,
    staleTime: 3_600_000,
    ...options,
  });
}
