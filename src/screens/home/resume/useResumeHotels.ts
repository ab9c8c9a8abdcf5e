import { useEffect, useState } from "react";

import { useIsAuthHydrated, useOnNewDay, useOnReturn, useReloadOnReturn } from "@/hooks";
import { failsSoon, useHotelsById } from "@/queries";
import { useAuthStore } from "@/stores/useAuthStore";
import { useIsLoaded } from "@/stores/useIsLoaded";
import { getActiveResumeEntries, getAuthOwnerKey, useResumeSearchStore } from "@/stores/useResumeSearchStore";

import { HOME_FRESH_MS } from "../homeFreshness";

/** The hotels whose checkout this guest has left, the last one first, as far as they can still be booked. */
export function useResumeHotels(isWanted: boolean) {
  const isOwnerKnown = useIsAuthHydrated();
  const isListRead = useIsLoaded(useResumeSearchStore);
  const ownerKey = useAuthStore(getAuthOwnerKey);
  useEffect(() => {
    if (isOwnerKnown) useResumeSearchStore.getState().ensureOwner(ownerKey);
  }, [isOwnerKnown, ownerKey]);

  // Never another guest's, not even for the moment before the list is emptied.
  const entries = useResumeSearchStore((state) => (state.ownerKey === ownerKey ? state.entries : NONE));
  const [lookedAt, setLookedAt] = useState(Date.now);
  useOnReturn(() => setLookedAt(Date.now()));
  const ids = getActiveResumeEntries(entries, lookedAt).map(({ hotelId }) => hotelId);

  const isAsked = isWanted && ids.length > 0;
  const query = useHotelsById(ids, {
    enabled: isAsked,
    ...failsSoon,
    meta: { errorMessage: "Error while fetching resume search hotels" },
  });
  useReloadOnReturn(query, HOME_FRESH_MS);
  useOnNewDay(() => {
    if (isAsked) void query.refetch({ cancelRefetch: false });
  });

  const hotels = ids.flatMap((id) => query.data?.find((hotel) => hotel.id === id && hotel.isBookable) ?? []);
  return { hotels, isSettled: isOwnerKnown && isListRead && (!isAsked || !query.isPending) };
}

const NONE: never[] = [];
