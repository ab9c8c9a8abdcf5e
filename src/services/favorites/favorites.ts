/**
 * What a heart does. The device's list is what hearts show; with an account, the server holds the same hotels, and a
 * change that it refuses is no change.
 */
import { addUserFavorite } from "@/api/users/addUserFavorite";
import { removeUserFavorite } from "@/api/users/removeUserFavorite";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { queryClient } from "@/queries/queryClient";
import { accountFavoritesKey } from "@/queries/useFavoriteHotels";
import { appsFlyerAddFavorite } from "@/services/attribution/events";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

function getSession(): AuthData | null {
  const { isLoggedIn, data } = useAuthStore.getState();
  return isLoggedIn ? data : null;
}

/** An answer that comes after the guest signed out must not fill the emptied list, and is no news to them. */
const isCurrent = ({ tokenBase64 }: AuthData) => getSession()?.tokenBase64 === tokenBase64;

/** By hotel, as long as it is under way. */
const lastRequests = new Map<number, Promise<void>>();
/** By hotel, which of all requests ended last: the first, the second … */
const lastEnds = new Map<number, number>();
let endedRequests = 0;

/** Quick taps on one heart reach the server one after the other, so that the last tap is what it keeps. */
function afterEarlierTaps(hotelIds: readonly number[], request: () => Promise<void>): Promise<void> {
  const earlier = hotelIds.flatMap((id) => lastRequests.get(id) ?? []);
  const latest = (earlier.length > 0 ? Promise.all(earlier).then(request) : request()).finally(() => {
    endedRequests++;
    for (const id of hotelIds) {
      lastEnds.set(id, endedRequests);
      if (lastRequests.get(id) === latest) lastRequests.delete(id);
    }
  });
  for (const id of hotelIds) lastRequests.set(id, latest);
  return latest;
}

/** By hotel, the session whose server has yet to accept it. */
const additions = new Map<number, AuthData>();

const isBeingAdded = (hotelId: number): boolean => {
  const session = additions.get(hotelId);
  return session !== undefined && isCurrent(session);
};

/** With an account, the heart fills once the server has accepted the hotel. Never rejects. */
export async function addFavorite(hotelId: number): Promise<void> {
  const session = getSession();
  const { addFavorite: keep } = useFavoriteStore.getState();
  if (!session) return keep(hotelId);

  additions.set(hotelId, session);
  await afterEarlierTaps([hotelId], async () => {
    try {
      await addUserFavorite({
        id: session.user.id,
        apiToken: session.tokenBase64,
        data: { hotelIds: [hotelId] },
      });
      if (isCurrent(session)) keep(hotelId);
    } catch (error) {
      captureSentryError(error, "Error while adding favorite");
      if (isCurrent(session)) tellGeneralFailure(error);
    }
    if (additions.get(hotelId) === session) additions.delete(hotelId);
  });
}

/** The heart empties at once, and fills again if the server refuses. Never rejects. */
export async function removeFavorite(hotelId: number): Promise<void> {
  const session = getSession();
  const { unsent, addFavorite: keep, deleteFavorite: drop } = useFavoriteStore.getState();
  const isOnAccount = !unsent.includes(hotelId);
  drop(hotelId);
  if (!session) return;

  await afterEarlierTaps([hotelId], async () => {
    try {
      await removeUserFavorite({ hotelId, apiToken: session.tokenBase64 });
      // The emptied heart made the list load anew, perhaps before the server had heard of it.
      void queryClient.invalidateQueries({ queryKey: accountFavoritesKey });
    } catch (error) {
      captureSentryError(error, "Error while removing favorite");
      if (!isOnAccount || !isCurrent(session)) return;
      keep(hotelId);
      tellGeneralFailure(error);
    }
  });
}

/** `onAdded` runs at once, whatever the server answers. */
export function toggleFavorite(hotelId: number, onAdded?: () => void): void {
  if (useFavoriteStore.getState().favorites.includes(hotelId)) {
    appsFlyerAddFavorite({ af_content_id: hotelId, hotel_name: "name" });
    void removeFavorite(hotelId);
    // The heart is still empty, and another tap asks for the same.
  } else if (!isBeingAdded(hotelId)) {
    void addFavorite(hotelId);
    onAdded?.();
  }
}

/** At sign-in the hotels of the device join those of the account, and the other way round. */
export async function joinFavorites(ofAccount: readonly number[] | null | undefined): Promise<void> {
  useFavoriteStore.setState(({ favorites }) => ({
    unsent: favorites,
    favorites: [...favorites, ...(ofAccount ?? []).filter((id) => !favorites.includes(id))],
  }));
  await sendUnsent();
}

/** Sends the account what it hasn't accepted yet, and nothing else: it may have been removed elsewhere. Never rejects. */
export async function sendUnsent(): Promise<void> {
  await useFavoriteStore.whenLoaded;
  const session = getSession();
  const { unsent } = useFavoriteStore.getState();
  if (!session || unsent.length === 0) return;
  await afterEarlierTaps(unsent, async () => {
    // Emptied, or accepted, while this waited.
    const left = unsent.filter((id) => useFavoriteStore.getState().unsent.includes(id));
    if (left.length > 0 && isCurrent(session)) await send(session, left);
  });
}

async function send(session: AuthData, hotelIds: readonly number[]): Promise<void> {
  try {
    await addUserFavorite({
      id: session.user.id,
      apiToken: session.tokenBase64,
      data: { hotelIds: [...hotelIds] },
    });
  } catch (error) {
    // One that exists no more must not hold up the others.
    const isAnyRefused = hotelIds.length > 1 && getFailureKind(error) === "refused";
    if (isAnyRefused) for (const id of hotelIds) await send(session, [id]);
    else captureSentryError(error, "Error while uploading the device's favorites");
    return;
  }
  if (!isCurrent(session)) return;
  useFavoriteStore.setState(({ unsent }) => ({ unsent: unsent.filter((id) => !hotelIds.includes(id)) }));
  void queryClient.invalidateQueries({ queryKey: accountFavoritesKey });
}

/**
 * To be called before the account is asked for its favourites, which other devices change as well. What it returns makes
 * the answer the device's list, except for hotels that aren't accepted yet and hearts tapped meanwhile.
 */
export function followAccount(session: AuthData): (ofAccount: readonly number[] | null | undefined) => void {
  const endedBefore = endedRequests;
  return (ofAccount) => {
    if (!ofAccount || !isCurrent(session)) return;
    useFavoriteStore.setState(({ favorites, unsent }) => {
      const isNewer = (id: number) =>
        unsent.includes(id) || lastRequests.has(id) || (lastEnds.get(id) ?? 0) > endedBefore;
      const kept = favorites.filter((id) => isNewer(id) || ofAccount.includes(id));
      const added = ofAccount.filter((id) => !isNewer(id) && !favorites.includes(id));
      const isSame = kept.length === favorites.length && added.length === 0;
      return isSame ? {} : { favorites: [...kept, ...added] };
    });
  };
}
