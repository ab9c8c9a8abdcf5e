import { useQuery } from "@tanstack/react-query";

import { getAddonList } from "@/api/bookings/getAddonList";
import type { AddonListItemDTO } from "@/api/schemas/bookings";

import { KEY_LANGUAGE, type HookOptions } from "./hookOptions";

export function useAddonList(options?: HookOptions<AddonListItemDTO[]>) {
  return useQuery({
    queryKey: ["addons", "list", KEY_LANGUAGE],
    queryFn: getAddonList,
    staleTime: 3_600_000,
    ...options,
  });
}
