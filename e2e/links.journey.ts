import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";

const PARIS = "france/ile-de-france/paris";
const BERLIN = "deutschland/berlin";

const LONDON = "united-kingdom/england/greater-london/london";

/** Where a link leads: the address that the app then shows, and the place that it searches. */
interface Entry {
  link: string;
  address: RegExp;
  placeSlug?: string;
}

const LINKS: Entry[] = [
  {
    link: "hotels/rumorelle-opera-paris",
    address: /^\/hotel\/rumorelle-opera-paris\?checkinDate=\d{4}-\d\d-\d\d$/,
  },
  { link: `search/${BERLIN}?checkinDate=2020-01-01`, address: /^\/$/, placeSlug: BERLIN },
  { link: `search-highlight?hotelId=20000&searchSlug=${PARIS}`, address: /^\/$/, placeSlug: PARIS },
  { link: "gift-card", address: /^\/giftcard\?from=deeplink$/ },
  { link: "account/favorites", address: /^\/favorites$/ },
  { link: "account/bookings", address: /^\/reservations$/ },
  { link: "account/bookings-review?reviewUuid=r-1", address: /^\/reservation\/review\?reviewUuid=r-1$/ },
  { link: "account/bookings-details?bookingUuid=b-1", address: /^\/reservation\/details\?bookingUuid=b-1$/ },
  { link: "account/password/new?key=0071", address: /^\/profile\/resetPassword\?key=0071$/ },
  { link: "blog/ten-quiet-hotels", address: /^\/$/ },
];

/** The last one leads nowhere in particular. */
const KNOWN_LINKS = LINKS.slice(0, -1);
const SOME_LINKS = LINKS.slice(0, 2);
/** Nothing was searched before, and the web site's language comes first. */
const FIRST_LINKS: Entry[] = [
  { link: "search-highlight?hotelId=20000", address: /^\/$/, placeSlug: LONDON },
  { link: "en-us/hotels/rumorelle-opera-paris", address: /^\/hotel\/rumorelle-opera-paris\?/ },
];

/** No such booking. */
const UNKNOWN = /404.*b-1/;
/** One that can't be loaded would lead on to the bookings. */
const SOME_REVIEW = { path: "/reviews/r-1", effect: "answer", body: { bookingUuid: "b-2" } } as const;

const WEB = "https://www.zelmor.example/";
const SCHEME = "zelmor://";

const shownAddress = (page: Page) => page.evaluate(() => location.pathname + location.search);
/** The part of the developers' handle that tells what the app searches. */
interface Handle {
  /** There from the moment at which the app's first layout loads. */
  zelmor?: { useSearchParamStore: { getState(): { searchParams: { placeSlug?: string } } } };
}

async function arrive(page: Page, { link, address, placeSlug }: Entry) {
  await page
    .waitForFunction(
      ([address, placeSlug]) => {
        const state = (window as unknown as Handle).zelmor?.useSearchParamStore.getState();
        const isThere = new RegExp(address!).test(location.pathname + location.search);
        return isThere && (!placeSlug || state?.searchParams.placeSlug === placeSlug);
      },
      [address.source, placeSlug] as const,
    )
    .catch(async () => assert.fail(`${link} ended on ${await shownAddress(page)}`));
}

const event = (page: Page, name: string, detail: unknown) =>
  page.evaluate(([name, detail]) => void dispatchEvent(new CustomEvent(name as string, { detail })), [
    name,
    detail,
  ] as const);

const atHome = (page: Page) => page.getByRole("tab", { name: "Search" }).waitFor();

/** Over a hotel's page. */
async function openSheet(page: Page) {
  await page.getByText("See details").filter({ visible: true }).first().click();
  await page.getByRole("dialog").waitFor();
}

/** The app as a phone starts it: `launch` says by what. */
async function launch({ page, open }: Journey, by: object, path = "/") {
  await page.addInitScript((by) => void Object.assign(window, { __launch: by }), by);
  await open(path);
}

journey("Web addresses launch the app on their screens", async ({ page, open, switchOn, expectErrors }) => {
  expectErrors(UNKNOWN);
  await switchOn(SOME_REVIEW);
  for (const entry of [...LINKS, ...FIRST_LINKS]) {
    await open(`/${entry.link}`);
    await arrive(page, entry);
  }
});

journey("Links on the app's scheme launch it on their screens", async (journey) => {
  for (const entry of SOME_LINKS) {
    await launch(journey, { address: `${SCHEME}${entry.link}` }, `/${entry.link}`);
    await arrive(journey.page, entry);
  }
});

journey(
  "Links of every kind reach their screens in the open app, and none comes back",
  async ({ page, open, switchOn, expectErrors }) => {
    expectErrors(UNKNOWN);
    await switchOn(SOME_REVIEW);
    await open();
    await atHome(page);
    const deliveries: [links: Entry[], send: (link: string) => Promise<void>][] = [
      [KNOWN_LINKS, (link) => event(page, "app-link", `${SCHEME}${link}`)],
      [SOME_LINKS, (link) => event(page, "app-link", `${WEB}${link}`)],
      [SOME_LINKS, (link) => event(page, "engagement-push", { url: `${SCHEME}${link}`, wasOpened: true })],
      [
        SOME_LINKS,
        (link) =>
          event(page, "attribution-link", {
            status: "FOUND",
            data: { scheme: "zelmor", link: `${SCHEME}${link}` },
          }),
      ],
    ];
    for (const [links, send] of deliveries) {
      for (const entry of links) {
        await send(entry.link);
        await arrive(page, entry);
        // The services drop a second link within a second.
        await page.waitForTimeout(1000);
        assert.match(await shownAddress(page), entry.address);
      }
    }
    const tabs = page.getByRole("tab", { name: "Search", includeHidden: true });
    assert.equal(await tabs.count(), 1, "No link opens a second set of tabs over the first");
  },
);

journey("A notification launches the app on its screen, and takes nobody there again", async (journey) => {
  const { page } = journey;
  const [hotel, berlin] = SOME_LINKS as [Entry, Entry];
  await launch(journey, { notification: { url: `${WEB}${hotel.link}`, wasOpened: true } });
  await arrive(page, hotel);
  await event(page, "engagement-push", { url: `${SCHEME}gift-card`, wasOpened: false });
  await event(page, "app-link", `${SCHEME}${berlin.link}`);
  await arrive(page, berlin);
  await page.waitForTimeout(3500);
  assert.match(await shownAddress(page), berlin.address);
});

journey("A link that the system and a service both deliver opens once", async ({ page, open }) => {
  const [hotel] = LINKS as [Entry];
  await open();
  await atHome(page);
  await page.waitForTimeout(3000);
  await event(page, "engagement-push", { url: `${SCHEME}${hotel.link}`, wasOpened: true });
  await event(page, "app-link", `${SCHEME}${hotel.link}`);
  await arrive(page, hotel);
  await page.waitForTimeout(1500);
  await page.goBack();
  await atHome(page);
  assert.equal(await shownAddress(page), "/");
});

journey("A link closes what lies over the screens, and puts no page over itself", async ({ page, open }) => {
  const hotel = `${SCHEME}hotels/le-clos-calisande-paris`;
  const follow = async (url: string, address: RegExp) => {
    await event(page, "engagement-push", { url, wasOpened: true });
    await page.waitForURL(address);
    await page.getByRole("dialog").waitFor({ state: "detached" });
    // The services drop a second link within a second.
    await page.waitForTimeout(1000);
  };
  await open();
  await atHome(page);
  await event(page, "app-link", hotel);
  await openSheet(page);
  await event(page, "engagement-push", { url: `${SCHEME}gift-card`, wasOpened: false });
  await page.waitForTimeout(1000);
  assert.equal(await page.getByRole("dialog").count(), 1, "One that has only arrived closes nothing");

  await follow(`${SCHEME}hotels/rumorelle-opera-paris`, /rumorelle/);
  await page.goBack();
  await openSheet(page);
  await follow(`${hotel}?from=mail`, /calisande/);
  await page.goBack();
  await atHome(page);
});

journey("Closing what a link has opened leads to the tabs beneath it", async ({ page, open }) => {
  await open();
  await atHome(page);
  await event(page, "app-link", `${SCHEME}account/password/new?key=0071`);
  await page.getByRole("button", { name: "Close" }).filter({ visible: true }).click();
  await page.waitForURL(/\/profile$/);
  await event(page, "app-link", `${SCHEME}gift-card`);
  await page.waitForURL(/\/giftcard/);
  await page.keyboard.press("Escape");
  await atHome(page);
  assert.equal(await page.getByRole("tab", { name: "Search", includeHidden: true }).count(), 1);
});

journey(
  "A link to the app itself leaves guests where they are, and its target opens over that",
  async (visit) => {
    const { page, open } = visit;
    const [hotel] = LINKS as [Entry];
    await open();
    await atHome(page);
    await event(page, "app-link", `${SCHEME}gift-card`);
    await page.waitForURL(/\/giftcard/);
    await event(page, "app-link", SCHEME);
    await page.waitForTimeout(1000);
    assert.match(await shownAddress(page), /^\/giftcard/);
    await event(page, "attribution-link", {
      status: "FOUND",
      data: { scheme: "zelmor", link: SCHEME, deep_link_value: `${SCHEME}${hotel.link}` },
    });
    await arrive(page, hotel);
    await page.goBack();
    await page.waitForURL(/\/giftcard/);
  },
);

journey("A page that only a browser can show opens there, and the open checkout stays", async (visit) => {
  const { page, journal } = visit;
  const unsubscribe = (id: number) => `${WEB}support/unsubscribe?id=${id}`;
  const isOpened = (address: string) =>
    eventually(async () => {
      const opened = (await journal("linking")).map(
        ({ payload }) => (payload as { address: string }).address,
      );
      assert.deepEqual(opened.slice(-1), [address]);
    });
  await launch(visit, {}, unsubscribe(1).slice(WEB.length - 1));
  await isOpened(unsubscribe(1));
  await atHome(page);
  assert.equal(await shownAddress(page), "/");

  await event(page, "app-link", `${SCHEME}hotels/pomelo-inn-bercy-paris`);
  await page.getByRole("button", { name: "Reserve" }).filter({ visible: true }).first().click();
  const firstName = page.getByTestId("PAYMENT_TUNNEL_SIGNUP_BASE_FORM_FIRSTNAME_INPUT");
  await firstName.fill("Jeanne");
  const checkout = await shownAddress(page);
  await event(page, "app-link", unsubscribe(2));
  await isOpened(unsubscribe(2));
  await event(page, "attribution-link", {
    status: "FOUND",
    data: { scheme: "zelmor", link: SCHEME, deep_link_value: unsubscribe(3) },
  });
  await isOpened(unsubscribe(3));
  await page.waitForTimeout(1000);
  // A short link that opens nothing but the app.
  await event(page, "app-link", "https://click.example/abc");
  await event(page, "attribution-link", { status: "FOUND", data: { deep_link_value: SCHEME } });
  await page.waitForTimeout(1000);
  assert.equal(await shownAddress(page), checkout);
  assert.equal(await firstName.inputValue(), "Jeanne");
});

journey("The link that led to the installation takes the place of the onboarding", async (journey) => {
  const { page, open } = journey;
  const [hotel] = LINKS as [Entry];
  const attributionLink = {
    status: "FOUND",
    isDeferred: true,
    data: { deep_link_value: `${SCHEME}${hotel.link}` },
  };
  await page.addInitScript((by) => void Object.assign(window, { __launch: by }), { attributionLink });
  await open("/", { isFirstLaunch: true });
  await arrive(page, hotel);
});

journey("A link without a path leads where the attribution service says", async (journey) => {
  const [, berlin] = LINKS as [Entry, Entry];
  const data = { scheme: "zelmor", link: SCHEME, deep_link_value: `${SCHEME}${berlin.link}` };
  await launch(journey, { attributionLink: { status: "FOUND", isDeferred: false, data } });
  await atHome(journey.page);
  await arrive(journey.page, berlin);
});

journey("A link whose service stays silent offers a way back", async (journey) => {
  const { page } = journey;
  const link = "https://click.example/abc";
  await launch(journey, { address: link }, "/abc");
  await page.getByText("Return", { exact: true }).click();
  await atHome(page);

  await event(page, "app-link", `${SCHEME}hotels/le-clos-calisande-paris`);
  await openSheet(page);
  await event(page, "app-link", link);
  await page.getByText("Return", { exact: true }).click();
  await atHome(page);
});
