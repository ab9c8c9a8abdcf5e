import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";

const OFFERS = "/lumivale-offer";

const cards = (page: Page) => page.getByRole("link", { name: /£/ });
const pill = (page: Page, name: string) => page.getByRole("radio", { name });
/** Its neighbours, the arrows, are named after days too, but show none. */
const chosenDay = (page: Page) => page.getByRole("button").filter({ hasText: /^\d\d \w+$/ });
const nextDay = (page: Page) => page.getByTestId("HOTEL_VIEW_NEXT_DAY_BUTTON");

/** "yyyy-MM-dd" in the browser's time zone. */
const dayIn = (page: Page, days: number) =>
  page.evaluate((ahead) => {
    const day = new Date();
    day.setDate(day.getDate() + ahead);
    return day.toLocaleDateString("sv-SE");
  }, days);

journey("Day and theme choose the experiences, and a card opens its hotel on that day", async (it) => {
  const { page, open } = it;
  await open("/");
  await page.getByTestId("BOTTOM_TAB_LABEL-Lumivale").click();
  await cards(page).first().waitFor();

  const day = await dayIn(page, 3);
  const GOURMET = "2";
  const answer = page.waitForResponse((response) => {
    const { pathname, searchParams } = new URL(response.url());
    const asked = [searchParams.get("checkinDate"), searchParams.get("lumivaleOfferThematicIds[]")];
    return pathname.endsWith(OFFERS) && asked.join() === [day, GOURMET].join();
  });
  for (let press = 0; press < 3; press++) await nextDay(page).click();
  await pill(page, "Gourmet").click();
  await answer;
  await cards(page).first().waitFor();

  const name = (await cards(page).first().getByRole("heading").textContent())!;
  await cards(page).first().dblclick();
  await page.waitForURL((address) => address.searchParams.get("checkinDate") === day);
  // The page comes to the experience by itself.
  const offer = page.getByTestId("HOTEL_VIEW_SCROLL_VIEW").getByText(name).first();
  await offer.evaluate(
    (element) =>
      new Promise<void>((resolve) =>
        new IntersectionObserver(([entry]) => entry!.isIntersecting && resolve()).observe(element),
      ),
  );
  await page.goBack();
  await cards(page).first().waitFor();
  assert.equal(await pill(page, "Gourmet").getAttribute("aria-checked"), "true");
});

journey("Who comes back from an experience in the afternoon finds its day again", async (it) => {
  const { page, open, comeBackAfter } = it;
  await open("/lumivale");
  await cards(page).first().waitFor();
  const day = await chosenDay(page).textContent();
  await cards(page).first().click();
  await page.getByTestId("HOTEL_VIEW_SCROLL_VIEW").waitFor();
  await comeBackAfter(8);
  await page.goBack();
  await cards(page).first().waitFor();
  // The tab would move on as soon as it is looked at.
  await page.waitForTimeout(500);
  assert.equal(await chosenDay(page).textContent(), day);
});

journey("A day without experiences is told from a load that failed", async (it) => {
  const { page, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/503/);
  await switchOn({ path: `${OFFERS}*`, effect: "fail", status: 503 });
  await open("/lumivale");
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  const nothing = page.getByText("No experiences available on the selected date");
  assert.equal(await nothing.count(), 0);
  await switchesOff();
  await retry.click();
  await cards(page).first().waitFor();

  await chosenDay(page).click();
  const lastDay = page.getByTestId(`MAP_SEARCH_DATE_CALENDAR_DAY_${await dayIn(page, 119)}`);
  await lastDay.click();
  await nothing.waitFor();
  await page.getByRole("button", { name: "Change the date" }).click();
  await page.getByTestId(`MAP_SEARCH_DATE_CALENDAR_DAY_${await dayIn(page, 1)}`).click();
  await cards(page).first().waitFor();
});

journey("Of several changes the last one counts, whichever answer comes first", async (it) => {
  const { page, open, switchOn } = it;
  await open("/lumivale");
  await cards(page).first().waitFor();
  await switchOn({ path: `${OFFERS}?*ThematicIds*=1*`, effect: "slow", delay: 2500 });
  await pill(page, "Wellness").click();
  await pill(page, "Cocktails").click();
  await cards(page).first().waitFor();
  const shown = await cards(page).first().textContent();
  await page.waitForTimeout(2600);
  assert.equal(await cards(page).first().textContent(), shown);
});
