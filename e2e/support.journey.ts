import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";

const region = (countryName: string, phoneNumber: string) => ({
  countryName,
  flagUrl: "",
  title: `Help in ${countryName}`,
  subtitle: "Every day.",
  localisation: "Region",
  zendeskLocale: "en-us",
  titleSectionFAQ: "Ask",
  subTitleSectionFAQ: "Anything.",
  buttonSectionFAQ: "Write a request",
  titleSectionEmail: "E-mail",
  subTitleSectionEmail: "Any time.",
  supportEmail: "help@zelmor.example",
  titleSectionPhone: "Phone",
  scheduleSectionPhone: "9 am to 7 pm",
  phoneNumber,
});

/** As if it stood in the remote configuration. */
const configure = (page: Page, customerSupport: object | undefined) =>
  page.route("**/_dev/remote-config", async (route) => {
    const answer = await route.fetch();
    const config = (await answer.json()) as object;
    await route.fulfill({ json: { ...config, customer_support: JSON.stringify({ customerSupport }) } });
  });

journey("Support shows each region's own ways to reach it", async ({ page, open, journal }) => {
  await configure(page, { en_GB: region("United Kingdom", "+44 20 7946 0000"), fr_FR: region("France", "") });
  await open("/profile");
  await page.getByText("Help center").click();
  await page.getByText("Help in United Kingdom").waitFor();
  await page.getByRole("link", { name: "+44 20 7946 0000" }).waitFor();

  await page.getByRole("button", { name: "Region, United Kingdom" }).click();
  await page.getByRole("button", { name: "France" }).click();
  // The list has slid away: a press that begins under it can be lost.
  await page.getByRole("button", { name: "United Kingdom", exact: true }).waitFor({ state: "detached" });
  await page.getByText("Help in France").waitFor();
  assert.equal(await page.getByText("9 am to 7 pm").count(), 0, "no phone, no card");
  // Last: once the browser has been asked to open another app, it may keep further clicks to itself.
  await page.getByRole("link", { name: "help@zelmor.example" }).click();
  const [opened] = await journal("linking");
  assert.deepEqual(opened?.payload, { address: "mailto:help@zelmor.example" });
});

journey("Support without a configuration shows the built-in contacts", async ({ page, open }) => {
  await configure(page, undefined);
  await open("/profile");
  await page.getByText("Help center").click();
  await page.getByRole("button", { name: "Your region, United Kingdom" }).waitFor();
  const close = page.getByText("Close", { exact: true }).filter({ visible: true });
  await close.click();
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").waitFor();
});
