/** Keeps the hearts of this device in step with the account, which other devices change as well. */
import { isCurrent } from "@/services/auth/session";
import type { AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

/** By hotel, as long as it is under way. */
const lastRequests = new Map<number, Promise<void>>();
/** By hotel, which of all requests ended last: the first, the second … */
const lastEnds = new Map<number, number>();
let endedRequests = 0;

export const isUnderWay = (hotelId: number): boolean => lastRequests.has(hotelId);

/** Quick taps on one heart reach the server one after the other, so that the last tap is what it keeps. */
export function afterEarlierTaps(hotelIds: readonly number[], request: () => Promise<void>): Promise<void> {
  const earlier = hotelIds.flatMap((id) => lastRequests.get(id) ?? []);
  const latest = (earlier.length > 0 ? Promise.allSettled(earlier).then(request) : request()).finally(() => {
    endedRequests++;
    for (const id of hotelIds) {
      lastEnds.set(id, endedRequests);
      if (lastRequests.get(id) === latest) lastRequests.delete(id);
    }
  });
  for (const id of hotelIds) lastRequests.set(id, latest);
  return latest;
}

/**
 * To be called before the account is asked for its favourites. What it returns makes the answer the device's list, except
 * for hotels that aren't accepted yet and hearts tapped meanwhile.
 */
export function followAccount(session: AuthData): (ofAccount: readonly number[] | null | undefined) => void {
  const endedBefore = endedRequests;
  return (ofAccount) => {
    if (!ofAccount || !isCurrent(session)) return;
    useFavoriteStore.setState(({ favorites, unsent }) => {
      const isNewer = (id: number) =>
        unsent.includes(id) || isUnderWay(id) || (lastEnds.get(id) ?? 0) > endedBefore;
      const kept = favorites.filter((id) => isNewer(id) || ofAccount.includes(id));
      const added = ofAccount.filter((id) => !isNewer(id) && !favorites.includes(id));
      const isSame = kept.length === favorites.length && added.length === 0;
      return isSame ? {} : { favorites: [...kept, ...added] };
    });
  };
}
