import { useQuery } from "@tanstack/react-query";

import { readDrawing } from "@/design-system/icons/readDrawing";

/** A vector icon of the static host, loaded once while the app runs. One that can't be had is tried again when shown anew. */
export function useRemoteIcon(address: string | undefined) {
  return useQuery({
    queryKey: ["remote-icon", address],
    enabled: !!address,
    queryFn: async () => {
      const answer = await fetch(address!);
      if (!answer.ok) throw new Error(`Unable to load the icon "${address}": ${answer.status}`);
      return readDrawing(await answer.text());
    },
    staleTime: Infinity,
    gcTime: Infinity,
    retry: false,
  });
}
