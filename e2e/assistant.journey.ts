import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey } from "./journey";
import { logIn } from "./logIn";

const ON_SITE = { geolocation: { latitude: 48.8566, longitude: 2.3522 }, permissions: ["geolocation"] };

const pageIn = (page: Page) => page.frameLocator("iframe");

async function contextIn(page: Page): Promise<string[]> {
  const names = pageIn(page).locator("#context dt");
  await names.first().waitFor();
  return names.allInnerTexts();
}

journey(
  "The assistant knows the guest and opens hotels in the app",
  async ({ page, open, switchOn }) => {
    await open("/profile/login");
    await logIn(page, "camille@zelmor.example");
    await page.getByRole("button", { name: "Camille" }).waitFor();

    await open("/ai-assistant");
    const known = ["Device", "Session", "Favourites", "Position", "Booking", "Booking", "Booking"];
    assert.deepEqual(await contextIn(page), known);

    // One after the other: after each hotel the links work again.
    for (const link of ["Show me the hotel", "The same, in this page", "The same, in a new window"]) {
      await pageIn(page).getByText(link).click();
      await page.waitForURL(/\/hotel\/[\w-]+\?checkinDate=/);
      await page.goBack();
      await page.waitForURL(/\/ai-assistant$/);
    }
    await pageIn(page).getByText("Start again").click();
    const readQuery = () =>
      pageIn(page)
        .locator("html")
        .evaluate(() => location.search);
    await eventually(async () => assert.equal(await readQuery(), "?again"));
    assert.deepEqual(await contextIn(page), known, "told again at every page load");

    await switchOn({ path: "/users/orders*", effect: "slow", delay: 8000 });
    await open("/ai-assistant");
    assert.deepEqual(await contextIn(page), known.slice(0, 4), "the bookings are not worth a long wait");

    await page.getByRole("button", { name: "Close" }).click();
    await page.getByRole("tab", { name: "Search", selected: true }).waitFor();
  },
  ON_SITE,
);

journey(
  "Somebody else's page learns nothing in the assistant's place, and the app doesn't listen to it",
  async ({ page, open }) => {
    await open("/ai-assistant");
    await pageIn(page).getByText("Say what the app ignores").click();
    await pageIn(page).getByText("Somebody else's site").click();
    await pageIn(page).getByRole("heading", { name: "Somebody else's site" }).waitFor();
    assert.deepEqual(await contextIn(page), ["Context"]);
    assert.equal(await pageIn(page).locator("#context dd").innerText(), "none");

    const heard = page.evaluate(
      () =>
        new Promise((resolve) =>
          addEventListener("message", ({ origin }) => resolve(origin), { once: true }),
        ),
    );
    await pageIn(page).getByText("Ask the app for a hotel").click();
    assert.match(String(await heard), /127\.0\.0\.1/);
    await page.waitForTimeout(300);
    assert.match(page.url(), /\/ai-assistant$/);
  },
  ON_SITE,
);

journey(
  "A phone number that the assistant opens in a new window is called",
  async ({ page, open, journal }) => {
    await open("/ai-assistant");
    await pageIn(page).getByText("Call somebody").click();
    await eventually(async () => {
      const [opened] = await journal("linking");
      assert.deepEqual(opened?.payload, { address: "tel:+33102030405" });
    });
  },
);

journey("A gift card is bought without leaving its page", async ({ page, open }) => {
  await open("/giftcard");
  const shop = pageIn(page);
  await shop.getByText("£50").click();
  await shop.getByLabel("For whom?").fill("Noor");
  await shop.getByText("Continue").click();
  await shop.getByText("Pay £50").click();
  await shop.getByText("Noor will receive the code GIFT20").waitFor();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByRole("tab", { name: "Search", selected: true }).waitFor();
});
