import assert from "node:assert/strict";

import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { goOn, reachConfirmation } from "./openPayment";
import { expectOnePurchase } from "./purchases";

/** Nothing to pay online. */
const HOTEL = "le-clos-ondaval-paris";
const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";

const NOTIFICATIONS = { permissions: ["notifications"] };

/** Of the first launch, after its start. */
const PAGES = [
  [2, "Choose your date"],
  [2, "Find your hotel"],
  [2, "Book your time slot"],
  [3, "Peace of mind"],
  [4, "Find hotels near you"],
] as const;

/** What goes on without consent: starts and switches, and the answer itself. */
const UNNAMED = [
  "ab-client set-legal-consent",
  "app-analytics set-collection-enabled",
  "attribution anonymize-user",
  "attribution start",
  "engagement register-push-token",
  "engagement start",
  "product-analytics notice_action",
  "product-analytics notice_shown",
];

/** What the outside services that the notice names have heard, in order, without repeats. */
async function heard({ journal }: Journey) {
  const named = ["ab-client", "app-analytics", "attribution", "engagement", "product-analytics"];
  const entries = (await journal()).filter(({ service }) => named.includes(service));
  return [...new Set(entries.map(({ service, name }) => `${service} ${name}`))];
}

/** A first launch, from the answer to the notice to a booked stay, with a login on the way. */
async function bookAfter(answer: string, it: Journey) {
  const { page, open } = it;
  await open("/", { isFirstLaunch: true });
  await page.getByText(answer).waitFor();
  // What was told before the question isn't this journey's business.
  await page.waitForTimeout(2500);
  await page.getByText(answer).evaluate((button: HTMLElement) => {
    (window as unknown as { __journal: { clear(): void } }).__journal.clear();
    button.click();
  });
  await page.getByTestId("ONBOARDING_STEP1_CONTINUE").click();
  // A page takes no press while it slides in or out.
  for (const [step, title] of PAGES) {
    await page.getByRole("heading", { name: title }).filter({ visible: true }).waitFor();
    await page.getByTestId(`ONBOARDING_STEP${step}_CONTINUE`).click();
  }
  await page.getByRole("tab", { name: "Login" }).click();
  await page.getByRole("button", { name: "Login" }).click();
  await logIn(page, "noor@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  const detail = `zelmor://hotels/${HOTEL}`;
  await page.evaluate((link) => void dispatchEvent(new CustomEvent("app-link", { detail: link })), detail);
  await page.getByTestId(RESERVE).first().click();
  await goOn(page);
  await reachConfirmation(page);
}

journey(
  "Who declines everything books a stay unheard, also at the next launch",
  async (it) => {
    const { page, address } = it;
    await bookAfter("Decline all", it);
    await page.waitForTimeout(1000);
    const first = await heard(it);
    assert.ok(first.includes("product-analytics notice_action"));
    assert.deepEqual(
      first.filter((entry) => !UNNAMED.includes(entry)),
      [],
    );
    await page.goto(address);
    await page.getByRole("tab", { name: "Search" }).waitFor();
    await page.waitForTimeout(2000);
    const second = await heard(it);
    assert.ok(second.includes("attribution start"));
    assert.deepEqual(
      second.filter((entry) => !UNNAMED.includes(entry)),
      [],
    );
  },
  NOTIFICATIONS,
);

journey(
  "Who accepts everything is heard by every service",
  async (it) => {
    await bookAfter("Accept all", it);
    await expectOnePurchase(it);
    const entries = await heard(it);
    const named = ["attribution set-user-id", "engagement set-user", "product-analytics set-user-id"];
    for (const entry of [...named, "app-analytics set-user-id", "ab-client data"])
      assert.ok(entries.includes(entry), entry);
  },
  NOTIFICATIONS,
);
