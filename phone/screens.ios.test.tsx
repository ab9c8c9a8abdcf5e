import { act, screen } from "@testing-library/react-native";
import { router, type Href } from "expo-router";

import { findUnheard } from "./hearing";
import { findRawIds, PHONE_LIMIT, routes, SOON, startApp } from "./startApp";
import { findUndrawnTexts } from "./textRoom";
import { findLostTaps, findStuckPlaces, findSwipesAround } from "./touches";

const CONSENT = { vendors: {}, hasDisplayedDidomiConsent: true };

/** As "/hotel/[slug]": every route file but layouts and those with a "+". The tabs stay loaded, so they come last. */
const addresses = routes
  .keys()
  .map((file) => file.replace(/^\.|(\/index)?\.tsx$/g, ""))
  .filter((address) => !/_layout|\+/.test(address))
  .sort((a, b) => Number(a.includes("(tabs)")) - Number(b.includes("(tabs)")));

test(
  "opens every screen by its bare address, with words in place of ids, under a finger that scrolls, swipes and taps, and by ear",
  async () => {
    const didomiConsentStore = JSON.stringify({ state: CONSENT, version: 0 });
    const favorites = JSON.stringify({ state: { favorites: [20_000] }, version: 0 });
    await startApp(
      { hasDoneOnboarding: "true", didomiConsentStore, "favorite-storage": favorites },
      "zelmor://favorites",
    );
    await screen.findByText("Favoris", {}, SOON);
    await act(async () => router.navigate("/favorites"));
    await screen.findByText("Rumorelle Opéra", {}, SOON);
    jest.spyOn(console, "error").mockImplementation(() => undefined);

    const faults: Record<string, string[]> = {};
    for (const address of addresses) {
      await act(async () => {
        router.navigate(address.replace("[slug]", "hotel-korianne-paris") as Href);
        await jest.advanceTimersByTimeAsync(1000);
      });
      const found = [
        ...findRawIds(),
        ...findUndrawnTexts(),
        ...findStuckPlaces(),
        ...findLostTaps(),
        ...findSwipesAround(),
        ...findUnheard(),
      ];
      if (found.length > 0) faults[address] = found;
    }
    expect(faults).toEqual({});
  },
  PHONE_LIMIT,
);
