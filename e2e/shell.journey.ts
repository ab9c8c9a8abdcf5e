import assert from "node:assert/strict";

import { journey } from "./journey";

const FRENCH = { locale: "fr-FR" };

journey(
  "First launch: consent, onboarding, then the tabs, also the next time",
  async ({ page, open, journal, address }) => {
    await open("/", { isFirstLaunch: true });
    await page.getByText("Tout refuser").click();
    await page.getByText("Continuer", { exact: true }).click();
    await page.getByRole("tab", { name: "Favoris" }).waitFor();

    const answers = (await journal("product-analytics")).filter((entry) => entry.name === "notice_action");
    assert.deepEqual(
      answers.map((entry) => (entry.payload as { action: string }).action),
      ["declined"],
    );

    await page.goto(address);
    await page.getByRole("tab", { name: "Favoris" }).waitFor();
    assert.equal(await page.getByText("Tout refuser").count(), 0);
  },
  FRENCH,
);

journey("Addresses open their screens, and an unknown one the search", async ({ page, open, address }) => {
  for (const path of ["/favorites", "/(tabs)/favorites"]) {
    await open(path);
    await page.getByRole("tab", { name: "Favorites", selected: true }).waitFor();
  }
  await page.goto(`${address}/nowhere`);
  await page.getByRole("tab", { name: "Search", selected: true }).waitFor();
});

journey("Without a connection a banner says so until it is closed", async ({ page, open, expectErrors }) => {
  // The search goes on trying.
  expectErrors(/ERR_INTERNET_DISCONNECTED/);
  await open();
  await page.getByRole("tab", { name: "Search" }).waitFor();
  const banner = page.getByText("Unable to connect to the Internet.");
  const isShown = async () => (await banner.boundingBox())!.y < 844;
  const settle = () => page.waitForTimeout(800);

  assert.equal(await isShown(), false);
  await page.context().setOffline(true);
  await settle();
  assert.equal(await isShown(), true);
  await page.getByRole("button", { name: "Close" }).click();
  await settle();
  assert.equal(await isShown(), false);
  await page.context().setOffline(false);
  await page.context().setOffline(true);
  await settle();
  assert.equal(await isShown(), true);
});
