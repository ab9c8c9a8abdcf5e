/**
 * What a heart does. The device's list is what hearts show; with an account, the server holds the same hotels, and a
 * change that it refuses is no change.
 */
import { addUserFavorite } from "@/api/users/addUserFavorite";
import { removeUserFavorite } from "@/api/users/removeUserFavorite";
import { captureSentryError } from "@/errors/captureSentryError";
import { queryClient } from "@/queries/queryClient";
import { accountFavoritesKey } from "@/queries/useFavoriteHotels";
import { appsFlyerAddFavorite } from "@/services/attribution/events";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

function getSession(): AuthData | null {
  const { isLoggedIn, data } = useAuthStore.getState();
  return isLoggedIn ? data : null;
}

/** An answer that comes after the guest signed out must not fill the emptied list. */
const isCurrent = ({ tokenBase64 }: AuthData) => getSession()?.tokenBase64 === tokenBase64;

const lastRequests = new Map<number, Promise<void>>();

/** Quick taps on one heart reach the server one after the other, so that the last tap is what it keeps. */
function afterEarlierTaps(hotelId: number, request: () => Promise<void>): Promise<void> {
  const earlier = lastRequests.get(hotelId);
  const latest = (earlier ? earlier.then(request) : request()).finally(() => {
    if (lastRequests.get(hotelId) === latest) lastRequests.delete(hotelId);
  });
  lastRequests.set(hotelId, latest);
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
  await afterEarlierTaps(hotelId, async () => {
    try {
      await addUserFavorite({
        id: session.user.id,
        apiToken: session.tokenBase64,
        data: { hotelIds: [hotelId] },
      });
      if (isCurrent(session)) keep(hotelId);
    } catch (error) {
      captureSentryError(error, "Error while adding favorite");
    }
    if (additions.get(hotelId) === session) additions.delete(hotelId);
  });
}

/** The heart empties at once, and fills again if the server refuses. Never rejects. */
export async function removeFavorite(hotelId: number): Promise<void> {
  const session = getSession();
  const { addFavorite: keep, deleteFavorite: drop } = useFavoriteStore.getState();
  drop(hotelId);
  if (!session) return;

  await afterEarlierTaps(hotelId, async () => {
    try {
      await removeUserFavorite({ hotelId, apiToken: session.tokenBase64 });
      // The emptied heart made the list load anew, perhaps before the server had heard of it.
      void queryClient.invalidateQueries({ queryKey: accountFavoritesKey });
    } catch (error) {
      if (isCurrent(session)) keep(hotelId);
      captureSentryError(error, "Error while removing favorite");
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
