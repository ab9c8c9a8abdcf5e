import { useQuery } from "@tanstack/react-query";

import { fetchInTime } from "@/api/fetchInTime";
import { READING_TIME_LIMIT } from "@/api/operation";
import { readDrawing } from "@/design-system/icons/readDrawing";

/** A vector icon of the static host, loaded once while the app runs. One that can't be had is tried again when shown anew. */
export function useRemoteIcon(address: string | undefined) {
  return useQuery({
    queryKey: ["remote-icon", address],
    enabled: !!address,
    // Left to itself, it would wait on a dead line for as long as the app runs.
    queryFn: () =>
      fetchInTime(address!, READING_TIME_LIMIT, async (answer) => {
        if (!answer.ok) throw new Error(`Unable to load the icon "${address}": ${answer.status}`);
        return readDrawing(await answer.text());
      }),
    staleTime: Infinity,
    gcTime: Infinity,
    retry: false,
  });
}
