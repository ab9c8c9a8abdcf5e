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
import { changeAccount } from "@/services/auth/changeAccount";
import { refreshUser } from "@/services/auth/refreshUser";
import { getSession, isCurrent } from "@/services/auth/session";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import type { AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

import { afterEarlierTaps, isUnderWay } from "./followAccount";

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
      await changeAccount(
        session,
        () =>
          addUserFavorite({
            id: session.user.id,
            apiToken: session.tokenBase64,
            data: { hotelIds: [hotelId] },
          }),
        ({ favoriteHotelIds }) => favoriteHotelIds?.includes(hotelId) === true,
      );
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
  // An upload that is under way may still take it there.
  let isOnAccount = !unsent.includes(hotelId) || isUnderWay(hotelId);
  drop(hotelId);
  if (!session) return;

  await afterEarlierTaps([hotelId], async () => {
    try {
      await changeAccount(
        session,
        () => removeUserFavorite({ hotelId, apiToken: session.tokenBase64 }),
        ({ favoriteHotelIds }) => {
          isOnAccount = favoriteHotelIds?.includes(hotelId) ?? isOnAccount;
          return !isOnAccount;
        },
      );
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
export const sendUnsent = (): Promise<void> => upload().catch(() => undefined);

/** Rejects when the server can't be asked. What it refuses stays unsent. */
async function upload(): Promise<void> {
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
    const isRefused = getFailureKind(error) === "refused";
    // One that exists no more must not hold up the others.
    if (isRefused && hotelIds.length > 1) {
      for (const id of hotelIds) await send(session, [id]);
      return;
    }
    captureSentryError(error, "Error while uploading the device's favorites");
    if (isRefused) return;
    throw error;
  }
  if (!isCurrent(session)) return;
  useFavoriteStore.setState(({ unsent }) => ({ unsent: unsent.filter((id) => !hotelIds.includes(id)) }));
  void queryClient.invalidateQueries({ queryKey: accountFavoritesKey });
}

/**
 * Brings the hearts and the account together: each gets what only the other has. Rejects when that can't be done: what the
 * guest has marked isn't known then.
 */
export async function syncFavorites(): Promise<void> {
  const session = getSession();
  if (!session) return;
  await Promise.all([upload(), refreshUser(session)]);
}
