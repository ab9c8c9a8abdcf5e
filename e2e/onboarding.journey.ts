import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey, type Journey } from "./journey";

const CONSENT = { vendors: { google_analytics: true }, hasDisplayedDidomiConsent: true };

/** The very first launch, on which the consent notice has been answered. */
async function openFirstLaunch({ page, open }: Journey) {
  await page.addInitScript((state) => {
    localStorage.setItem("didomiConsentStore", JSON.stringify({ state, version: 0 }));
  }, CONSENT);
  await open("/", { isFirstLaunch: true });
}

async function shareLocation(page: Page) {
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 48.86, longitude: 2.34 });
}

const button = (page: Page, step: number) => page.getByTestId(`ONBOARDING_STEP${step}_CONTINUE`);
const atHome = (page: Page) => page.getByRole("tab", { name: "Search", selected: true }).waitFor();

/** What was told of the first launch, in the order in which each service heard it. */
async function told({ journal }: Journey) {
  const entries = await journal();
  const of = (service: string, pattern: RegExp) =>
    entries.filter((entry) => entry.service === service && pattern.test(entry.name));
  return {
    product: of("product-analytics", /^on_boarding__/).map((entry) =>
      entry.name.replace("on_boarding__", ""),
    ),
    app: of("app-analytics", /^(onboarding_|permissionLocation)/).map((entry) => entry.name),
    mayLocate: of("product-analytics", /^on_boarding__location$/).map(
      (entry) => (entry.payload as { permissionLocation: boolean }).permissionLocation,
    ),
    gps: of("attribution", /^af_tutorial_completion$/).map(
      (entry) => (entry.payload as { gps_status: string }).gps_status,
    ),
  };
}

journey("A new guest walks through every step, however quickly they tap, and only once", async (visit) => {
  const { page, address } = visit;
  const heading = (name: string) => page.getByRole("heading", { name });
  await shareLocation(page);
  await openFirstLaunch(visit);

  // The second tap falls on what the first one brings: it must not be taken for an answer to that.
  await button(page, 1).dblclick();
  await heading("Choose your date").waitFor();
  await button(page, 2).click();
  await heading("Find your hotel").waitFor();
  await button(page, 2).click();
  await heading("Book your time slot").waitFor();
  await button(page, 2).dblclick();
  await heading("Peace of mind").waitFor();
  await button(page, 3).dblclick();
  await heading("Find hotels near you").waitFor();
  await button(page, 4).dblclick();
  await atHome(page);

  assert.deepEqual(await told(visit), {
    product: ["welcome", "didacticiel", "reinsurances", "location", "completed"],
    app: [
      "onboarding_reinsurances",
      "onboarding_reinsurances",
      "onboarding_location",
      "permissionLocation_cta",
    ],
    mayLocate: [true],
    gps: ["enabled"],
  });
  await page.goto(address);
  await atHome(page);
});

for (const isShared of [true, false]) {
  const answer = isShared ? "shares" : "keeps";
  journey(
    `On a single page a guest ${answer} the location, and is asked for notifications later`,
    async (visit) => {
      const { page, address } = visit;
      await page.route("**/_dev/flags", async (route) => {
        const flags = await (await route.fetch()).json();
        await route.fulfill({ json: { ...flags, onboarding_redesign: "on" } });
      });
      if (isShared) await shareLocation(page);
      await openFirstLaunch(visit);
      await page.getByText("Compared to an overnight stay").waitFor();
      await button(page, 1).dblclick();
      await atHome(page);
      assert.match(page.url(), /askPushNotificationPermission=true/);
      assert.deepEqual(await told(visit), {
        product: ["location", "completed"],
        app: ["permissionLocation_cta"],
        mayLocate: [isShared],
        gps: [],
      });
      await page.goto(address);
      await atHome(page);
    },
  );
}

journey("A link that comes while the guest is being located isn't taken away from them", async (visit) => {
  const { page } = visit;
  await shareLocation(page);
  // The device finds its position when the guest is elsewhere.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = (found) =>
      window.addEventListener("located", () =>
        found({ coords: { latitude: 48.86, longitude: 2.34 } } as GeolocationPosition),
      );
  });
  await openFirstLaunch(visit);
  await page.getByRole("button", { name: "Skip the intro" }).click();
  await button(page, 3).click();
  await button(page, 4).click();
  await page.evaluate(() => {
    const detail = "zelmor://hotels/rumorelle-opera-paris";
    window.dispatchEvent(new CustomEvent("app-link", { detail }));
  });
  const hotel = page.getByRole("heading", { name: "Rumorelle Opéra" }).first();
  await hotel.waitFor();
  await page.evaluate(() => window.dispatchEvent(new Event("located")));
  await page.waitForFunction(() => localStorage.getItem("hasDoneOnboarding") === "true");
  assert.match(page.url(), /rumorelle-opera-paris/);
  await page.goBack();
  await atHome(page);
});

journey("An installation by a link to the app itself leaves the introduction as it is", async (visit) => {
  const { page } = visit;
  const detail = { status: "FOUND", isDeferred: true, data: { deep_link_value: "zelmor://" } };
  await page.addInitScript((by) => void Object.assign(window, { __launch: by }), { attributionLink: detail });
  await openFirstLaunch(visit);
  await button(page, 1).click();
  const step = page.getByRole("heading", { name: "Choose your date" });
  await step.waitFor();
  // The service answers when it can.
  await page.evaluate(
    (link) => void dispatchEvent(new CustomEvent("attribution-link", { detail: link })),
    detail,
  );
  await page.waitForTimeout(1000);
  assert.ok(await step.isVisible());
});
