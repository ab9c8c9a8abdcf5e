import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";

const FRENCH = { locale: "fr-FR" };

async function chooseMarket(page: Page, from: string, to: string) {
  await page.getByRole("button", { name: `Market, ${from}` }).click();
  await page.getByTestId("DROPDOWN_ITEM").getByText(to, { exact: true }).click();
  await page.getByText(`locale: "${to}"`).waitFor();
}

journey(
  "Another market brings its currency, its gift cards and its tabs, and leaves the language",
  async ({ page, open }) => {
    await open("/debug");
    await page.getByText("Remote config").click();
    await chooseMarket(page, "fr_FR", "en_GB");
    await page.goBack();
    await page.getByRole("button", { name: "Fermer" }).click();
    await page.getByText(/\d\s£/).first().waitFor();
    await page.getByRole("tab", { name: "Lumivale" }).waitFor();

    await page.getByRole("tab", { name: "Connexion" }).click();
    await page.getByRole("button", { name: "carte cadeau" }).click();
    await page.frameLocator("iframe").getByText("en-gb.zelmor.example").waitFor();

    await open("/debug");
    await page.getByText("Remote config").click();
    await chooseMarket(page, "fr_FR", "fr_CA");
    await page.goBack();
    await page.getByRole("button", { name: "Fermer" }).click();
    await page.getByRole("tab", { name: "Favoris" }).waitFor();
    assert.equal(await page.getByRole("tab", { name: "Lumivale" }).count(), 0);
  },
  FRENCH,
);

journey("A forced search error shows until the guest tries again", async ({ page, open }) => {
  await open("/debug");
  await page.getByText("Simuler une erreur serveur sur la recherche").click();
  await page.getByTestId("MAP_SEARCH_SERVER_ERROR_RETRY_BUTTON").click();
  await page.getByText(/hotels available/).waitFor();
  assert.equal(await page.getByTestId("MAP_SEARCH_SERVER_ERROR").count(), 0);
});

journey(
  "A flag switched on shows at once, and a test account is signed in",
  async ({ page, open, journal }) => {
    await open("/debug");
    await page.getByText("A/B tests").click();
    await page.getByRole("switch", { name: "agent-ia" }).click();
    await page.goBack();
    await page.getByText("Creer et se connecter a un compte guest").click();
    await page.getByRole("tab", { name: "Profile" }).waitFor();

    await page.getByRole("button", { name: "Your AI assistant" }).first().click();
    await page.waitForURL(/\/ai-assistant$/);
    const opened = (await journal("product-analytics")).filter(({ name }) => name === "ai_assistant_open");
    assert.equal(opened.length, 1);
  },
);

journey("A crash on purpose is reported as one", async ({ page, open, journal, expectErrors }) => {
  expectErrors(/Crash de l'app/);
  await open("/debug");
  await Promise.all([page.waitForEvent("pageerror"), page.getByText("Make the app crash").click()]);
  const report = (await journal("crash-reporter")).at(-1);
  assert.equal((report?.payload as { level: string }).level, "fatal");
});
