import { QueryObserver } from "@tanstack/react-query";
import { waitFor } from "@testing-library/react";

import type { MeOutput } from "@/api/schemas/users";
import { addUserFavorite } from "@/api/users/addUserFavorite";
import { me } from "@/api/users/me";
import { removeUserFavorite } from "@/api/users/removeUserFavorite";
import { useModalStack } from "@/design-system/modals/modalStack";
import { crashReporter } from "@/platform/crash-reporter";
import { journal } from "@/platform/journal";
import { queryClient } from "@/queries/queryClient";
import { accountFavoritesKey } from "@/queries/useFavoriteHotels";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

import {
  addFavorite,
  joinFavorites,
  removeFavorite,
  sendUnsent,
  syncFavorites,
  toggleFavorite,
} from "./favorites";
import { followAccount } from "./followAccount";

jest.mock("@/api/users/addUserFavorite");
jest.mock("@/api/users/me");
jest.mock("@/api/users/removeUserFavorite");

const HOTEL = 5;
const session = { tokenBase64: "token", user: { id: 7 } } as AuthData;
const signIn = () => useAuthStore.setState({ isLoggedIn: true, data: session });
const hearts = () => useFavoriteStore.getState().favorites;
const alerts = () => useModalStack.getState().entries.length;

/** The account's favourites as the server holds them; each request waits for its answer. */
const account = new Set<number>();
/** Refused; or nothing arrives; or the work is done and its answer lost. */
let fault: "refused" | "unsent" | "lost" | undefined;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(crashReporter, "captureException").mockImplementation();
  useAuthStore.getState().reset();
  useFavoriteStore.getState().resetFavorites();
  useModalStack.setState({ entries: [] });
  account.clear();
  fault = undefined;
  let answerTime = 20;
  // Every answer is quicker than the one before: requests under way together would arrive in the wrong order.
  const answer = async (change: () => void) => {
    await new Promise((resolve) => setTimeout(resolve, (answerTime /= 2)));
    const response = fault === "refused" ? { status: 400 } : undefined;
    if (!fault || fault === "lost") change();
    if (fault) throw Object.assign(new Error(fault), { isAxiosError: true, response });
  };
  jest
    .mocked(addUserFavorite)
    .mockImplementation(({ data }) => answer(() => data.hotelIds.forEach((id) => account.add(id))));
  jest.mocked(removeUserFavorite).mockImplementation(async ({ hotelId }) => {
    await answer(() => account.delete(hotelId));
    return [...account];
  });
  jest
    .mocked(me)
    .mockImplementation(async () => ({ customer: { favoriteHotelsIds: [...account] } }) as MeOutput);
});

test("keeps a signed-out guest's hearts on the device", () => {
  const onAdded = jest.fn();
  journal.clear();
  toggleFavorite(HOTEL, onAdded);
  expect(hearts()).toEqual([HOTEL]);
  toggleFavorite(HOTEL, onAdded);
  expect(hearts()).toEqual([]);
  expect(onAdded).toHaveBeenCalledTimes(1);
  expect(journal.entries()).toEqual([
    { service: "attribution", name: "add_favorite", payload: { af_content_id: HOTEL, hotel_name: "name" } },
  ]);
  expect(addUserFavorite).not.toHaveBeenCalled();
});

test("fills a signed-in guest's heart once the server has the hotel, and empties it at once", async () => {
  signIn();
  const added = addFavorite(HOTEL);
  expect(hearts()).toEqual([]);
  await added;
  expect(hearts()).toEqual([HOTEL]);

  const removed = removeFavorite(HOTEL);
  expect(hearts()).toEqual([]);
  await removed;
  expect([...account]).toEqual([]);
});

test("loads the account's list anew once the server has dropped the hotel", async () => {
  signIn();
  account.add(HOTEL);
  const answers: number[][] = [];
  const queryFn = () => answers.push([...account]);
  const list = new QueryObserver(queryClient, { queryKey: [...accountFavoritesKey, []], queryFn });
  const leave = list.subscribe(() => {});
  await removeFavorite(HOTEL);
  await waitFor(() => expect(answers).toEqual([[HOTEL], []]));
  leave();
});

test.each([
  ["an addition", addFavorite, []],
  ["a removal", removeFavorite, [HOTEL]],
])("shows what the server holds after it refused %s, and says so", async (_name, change, held) => {
  signIn();
  useFavoriteStore.setState({ favorites: held });
  fault = "refused";
  await change(HOTEL);
  expect(hearts()).toEqual(held);
  expect([jest.mocked(crashReporter.captureException).mock.calls.length, alerts()]).toEqual([1, 1]);
});

test.each(["unsent", "lost"] as const)(
  "shows what the account holds after an answer was lost, and tells what it doesn't; fault: %s",
  async (kind) => {
    signIn();
    fault = kind;
    await addFavorite(HOTEL);
    const isDone = kind === "lost";
    expect([hearts(), alerts()]).toEqual(isDone ? [[HOTEL], 0] : [[], 1]);

    useModalStack.setState({ entries: [] });
    account.add(HOTEL);
    useFavoriteStore.setState({ favorites: [HOTEL] });
    await removeFavorite(HOTEL);
    expect([hearts(), alerts()]).toEqual(isDone ? [[], 0] : [[HOTEL], 1]);
  },
);

test("asks the server once when an empty heart is tapped twice", async () => {
  signIn();
  const onAdded = jest.fn();
  toggleFavorite(HOTEL, onAdded);
  toggleFavorite(HOTEL, onAdded);
  await waitFor(() => expect(hearts()).toEqual([HOTEL]));
  expect([jest.mocked(addUserFavorite).mock.calls.length, onAdded.mock.calls.length]).toEqual([1, 1]);

  toggleFavorite(HOTEL);
  toggleFavorite(HOTEL);
  await waitFor(() => expect(addUserFavorite).toHaveBeenCalledTimes(2));
  await waitFor(() => expect([hearts(), [...account]]).toEqual([[HOTEL], [HOTEL]]));
});

test("lets the last of several quick taps count", async () => {
  signIn();
  account.add(HOTEL);
  useFavoriteStore.setState({ favorites: [HOTEL] });
  await Promise.all([removeFavorite(HOTEL), addFavorite(HOTEL)]);
  expect([hearts(), [...account]]).toEqual([[HOTEL], [HOTEL]]);
});

test.each([undefined, "refused", "lost"] as const)(
  "keeps list and screen empty after the guest signed out; fault: %s",
  async (kind) => {
    signIn();
    fault = kind;
    const added = addFavorite(HOTEL);
    useAuthStore.getState().reset();
    await added;
    expect([hearts(), alerts()]).toEqual([[], 0]);
  },
);

describe("what an account hasn't accepted", () => {
  beforeEach(async () => {
    useFavoriteStore.setState({ favorites: [1, 2, 3] });
    signIn();
    fault = "unsent";
    await joinFavorites([3, 4]);
    expect(hearts()).toEqual([1, 2, 3, 4]);
    fault = undefined;
  });

  test("is sent again, without what was emptied meanwhile or removed elsewhere", async () => {
    await removeFavorite(2);
    await sendUnsent();
    expect([...account]).toEqual([1, 3]);
    account.clear();
    await sendUnsent();
    expect([...account]).toEqual([]);
  });

  test("comes back with a word where it was emptied during its upload, and the account keeps it", async () => {
    const sent = sendUnsent();
    await waitFor(() => expect(addUserFavorite).toHaveBeenCalledTimes(2));
    const removed = removeFavorite(2);
    expect(hearts()).toEqual([1, 3, 4]);
    await sent;
    fault = "refused";
    await removed;
    expect([hearts(), alerts()]).toEqual([[1, 3, 4, 2], 1]);
  });

  test("goes one by one where the server refuses a hotel", async () => {
    const accept = jest.mocked(addUserFavorite).getMockImplementation()!;
    jest.mocked(addUserFavorite).mockImplementation(async (input) => {
      if (!input.data.hotelIds.includes(2)) return accept(input);
      throw Object.assign(new Error(), { isAxiosError: true, response: { status: 404 } });
    });
    await sendUnsent();
    expect([...account]).toEqual([1, 3]);
    expect(useFavoriteStore.getState().unsent).toEqual([2]);
  });

  test("never reaches another account", async () => {
    const sent = sendUnsent();
    await waitFor(() => expect(addUserFavorite).toHaveBeenCalledTimes(2));
    useFavoriteStore.getState().resetFavorites();
    const other = { tokenBase64: "other", user: { id: 8 } } as AuthData;
    useAuthStore.setState({ data: other });
    useFavoriteStore.setState({ favorites: [1], unsent: [1] });
    await sent;
    expect(useFavoriteStore.getState().unsent).toEqual([1]);
    await sendUnsent();
    expect(jest.mocked(addUserFavorite).mock.calls.at(-1)![0]).toMatchObject({
      id: 8,
      data: { hotelIds: [1] },
    });
  });
});

test("takes over what other devices have changed, but nothing that was tapped since the account was asked", async () => {
  signIn();
  useFavoriteStore.setState({ favorites: [1, 2, 3, 4], unsent: [3] });
  const tapped = addFavorite(5);
  const take = followAccount(session);
  await tapped;
  const underWay = removeFavorite(4);
  // The server wrote this before it heard of the taps.
  take([2, 4, 6]);
  expect(hearts()).toEqual([2, 3, 5, 6]);
  await underWay;
  take(null);
  expect(hearts()).toEqual([2, 3, 5, 6]);

  followAccount(session)([6]);
  expect(hearts()).toEqual([3, 6]);
  useAuthStore.getState().reset();
  followAccount(session)([1]);
  expect(hearts()).toEqual([3, 6]);
});

test("brings hearts and account together, and says when that failed", async () => {
  await syncFavorites();
  expect(me).not.toHaveBeenCalled();
  signIn();
  account.add(9);
  useFavoriteStore.setState({ favorites: [1, 5], unsent: [1] });
  fault = "unsent";
  await expect(syncFavorites()).rejects.toThrow("unsent");
  expect([hearts(), [...account]]).toEqual([[1, 9], [9]]);
  // One that exists no more is no failure of the list.
  fault = "refused";
  await syncFavorites();
  fault = undefined;
  await syncFavorites();
  expect([hearts(), [...account]]).toEqual([
    [1, 9],
    [9, 1],
  ]);
});
