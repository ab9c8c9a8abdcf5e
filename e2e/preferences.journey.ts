import assert from "node:assert/strict";

import { journey } from "./journey";
import { logIn } from "./logIn";

const PARIS = "france/ile-de-france/paris";

journey("Language, currency and newsletter change in their place and count everywhere", async (it) => {
  const { page, open, received, journal } = it;
  const press = (name: string | RegExp, nth = 0) =>
    page.getByRole("button", { name, exact: true }).filter({ visible: true }).nth(nth).click();
  /** From a list that slides away; a press that begins under it can be lost. */
  const choose = async (name: string | RegExp) => {
    await press(name);
    await page.getByRole("button", { name: /^(Türkçe|CZK.*)$/ }).waitFor({ state: "detached" });
  };

  await open(`/search/${PARIS}`);
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().waitFor();
  await page.getByTestId("BOTTOM_TAB_LABEL-Login").click();
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").click();
  await logIn(page, "noor@zelmor.example");
  await page.getByText("Preferences").click();

  await press("Edit");
  await press("English");
  await choose("Français");
  // Given up.
  await press("Close", 0);
  await press("Edit");
  await press("English");
  await choose("Français");
  await press("Save");
  await page.getByText("Choisissez vos préférences").waitFor();

  await press("Modifier", 1);
  await press(/^GBP/);
  await choose(/^CHF/);
  await press("Enregistrer");

  await press("Modifier", 2);
  await page.getByRole("switch").filter({ visible: true }).click();
  while ((await received("/users/*/newsletter-preference/update")).length === 0)
    await page.waitForTimeout(50);
  await press("Fermer");
  await page.getByText("noor@zelmor.example • ON").waitFor();

  await page.getByText("Retour", { exact: true }).filter({ visible: true }).click();
  await page.getByTestId("BOTTOM_TAB_LABEL-Chercher").click();
  await page
    .getByText(/\sCHF$/)
    .filter({ visible: true })
    .first()
    .waitFor();
  const { headers, query } = (await received("/search/hotels")).at(-1)!;
  assert.deepEqual(
    [query.placeSlug, headers["x-zelmor-language"], headers["x-zelmor-currency"]],
    [PARIS, "fr", "CHF"],
  );
  assert.deepEqual(
    (await journal("app-analytics"))
      .filter(({ name }) => name.startsWith("profile_select"))
      .map(({ payload }) => payload),
    [{ selectedLanguage: "fr" }, { selectedCurrency: "CHF" }],
  );
});
