import { enMessages } from "@/i18n/messages/en";

import { tabList } from "./tabList";

test.each([
  [false, false, false, "Search Reservations Favorites Login"],
  [false, true, false, "Search Reservations Lumivale Favorites Login"],
  [false, true, true, "Search Reservations Lumivale Favorites Profile"],
  [true, false, true, "Home Explore Reservations Favorites Profile"],
  [true, true, true, "Home Explore Reservations Favorites Profile"],
])(
  "home page %s, Lumivale %s, signed in %s: %s",
  (hasNewHomePage, isLumivaleOffered, isLoggedIn, expected) => {
    const tabs = tabList({ hasNewHomePage, isLumivaleOffered, isLoggedIn });
    expect(tabs.filter((tab) => tab.hasButton).map((tab) => enMessages[tab.label])).toEqual(
      expected.split(" "),
    );
  },
);
