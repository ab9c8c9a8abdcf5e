import assert from "node:assert/strict";

import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { goOn, openCheckout, reachConfirmation } from "./openPayment";
import { setFlags } from "./setFlags";

/** Nothing to pay online. */
const HOTEL = { slug: "le-clos-ondaval-paris", name: "Le Clos Ondaval" };

const openTab = (page: Journey["page"], name: string) => page.getByRole("tab", { name }).click();
const left = ({ page }: Journey) => page.getByRole("heading", { name: "Pick up where you left off" });
const stayAhead = ({ page }: Journey) => page.getByRole("heading", { name: "Your next stay" });
const deals = ({ page }: Journey) => page.getByRole("heading", { name: "Up to 75% off in London" });

journey("A hotel left in the checkout waits on the home page, until one is booked", async (it) => {
  const { page, address } = it;
  await setFlags(page, { new_home_page: "on" });
  await openCheckout(it, HOTEL.slug);
  await page.goto(address);
  await left(it).waitFor();
  await page.getByRole("link", { name: HOTEL.name }).click();
  await page.waitForURL(new RegExp(`/hotel/${HOTEL.slug}`));

  await openCheckout(it, HOTEL.slug);
  await goOn(page);
  await reachConfirmation(page);
  await page.getByRole("button", { name: "Close", exact: true }).click();
  await stayAhead(it).waitFor();
  assert.equal(await left(it).count(), 0);
  await page.getByRole("link", { name: HOTEL.name }).click();
  await page.waitForURL(/\/reservation\/details/);
});

journey("The next guest of a phone sees nothing of the one before", async (it) => {
  const { page, address } = it;
  await setFlags(page, { new_home_page: "on" });
  await openCheckout(it, HOTEL.slug);
  await page.goto(address);
  await left(it).waitFor();

  await openTab(page, "Profile");
  await page.getByTestId("PROFILE_LOGOUT_LINK").click();
  await openTab(page, "Home");
  await left(it).waitFor({ state: "detached" });
  await openTab(page, "Login");
  await page.getByRole("button", { name: "Login" }).click();
  await logIn(page, "alex.ambassador@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openTab(page, "Home");
  await deals(it).waitFor();
  assert.equal(await left(it).count(), 0);
});

journey("What can't be loaded leaves the other sections alone, and comes at the next look", async (it) => {
  const { page, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/search\/hotels/);
  await setFlags(page, { new_home_page: "on" });
  await switchOn({ path: "/search/hotels*", effect: "fail", status: 503 });
  await open("/");
  await page.getByTestId("home-skeleton").waitFor({ state: "detached" });
  await page.getByRole("heading", { name: "Trending now" }).waitFor();
  assert.equal(await deals(it).count(), 0);

  await switchesOff();
  await openTab(page, "Favorites");
  await openTab(page, "Home");
  await deals(it).waitFor();
});

journey(
  "A guest who comes back in another city finds its hotels, and their own place among them",
  async (it) => {
    const { page, open, received, comeBackAfter } = it;
    const hotel = (city: string) => page.getByRole("link", { name: city }).filter({ visible: true }).first();
    await setFlags(page, { new_home_page: "on" });
    await open();
    await hotel("Paris").waitFor();
    await openTab(page, "Explore");
    await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().waitFor();
    await openTab(page, "Home");

    await page.context().setGeolocation({ latitude: 45.764, longitude: 4.8357 });
    await comeBackAfter(24);
    await hotel("Lyon").waitFor();
    await page.getByText("See all").first().click();
    await page
      .getByText(/\bm from my location/)
      .first()
      .waitFor();
    const { query } = (await received("/search/hotels")).at(-1)!;
    assert.deepEqual(
      [query["centroid[]"], query["userLocation[]"]],
      [
        ["45.764", "4.8357"],
        ["4.8357", "45.764"],
      ],
    );
  },
  { geolocation: { latitude: 48.8566, longitude: 2.3522 }, permissions: ["geolocation"] },
);
