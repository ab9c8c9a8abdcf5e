import type { AttributionLink } from "@/platform/attribution/types";

import { toLinkRecord } from "./toLinkRecord";

jest.mock("@/settings", () => ({
  settings: { attributionLinkHosts: "click.example, go.example", linkHosts: "www.zelmor.example" },
}));

const HOTEL = "zelmor://hotels/x?checkinDate=2031-05-02&timeslotIndex=2";
const record = (flags = {}) => ({
  path: "hotels/x",
  params: { checkinDate: "2031-05-02", timeslotIndex: 2 },
  isDeferred: false,
  needsRootNavigation: false,
  ...flags,
});
const found = (data: AttributionLink["data"], isDeferred = false): AttributionLink => ({
  status: "FOUND",
  isDeferred,
  data,
});

const answer = (url: string) => Promise.resolve({ url } as Response);
beforeEach(() => {
  globalThis.fetch = jest.fn(() =>
    answer(`https://go.example/?deep_link_value=${encodeURIComponent(HOTEL)}&deep_link_value=b`),
  );
});

test.each<[string, AttributionLink, unknown]>([
  ["a link on the app's scheme", found({ scheme: "zelmor", link: HOTEL }), record()],
  [
    "one without a path",
    found({ scheme: "zelmor", link: "zelmor://", deep_link_value: HOTEL }),
    record({ needsRootNavigation: true }),
  ],
  ["one without a path and without a target", found({ scheme: "zelmor", link: "zelmor://?a=1" }), undefined],
  ["a click-tracking link", found({ host: "click.example", link: "https://click.example/abc" }), record()],
  ["a link of the attribution service", found({ host: "go.example", deep_link_value: HOTEL }), record()],
  ["one of which only the target is told", found({ deep_link_value: HOTEL }), record()],
  [
    "the same, from before the installation",
    found({ host: "go.example", deep_link_value: HOTEL }, true),
    record(),
  ],
  [
    "the link that led to the installation",
    found({ deep_link_value: HOTEL }, true),
    record({ isDeferred: true }),
  ],
  [
    "a target on a web address of the brand",
    found({ host: "go.example", deep_link_value: HOTEL.replace("zelmor://", "https://www.zelmor.example/") }),
    record(),
  ],
  [
    "a target on a page of the brand that the app doesn't show",
    found({ host: "go.example", deep_link_value: "https://www.zelmor.example/support/unsubscribe" }),
    record({
      path: "support/unsubscribe",
      params: {},
      page: "https://www.zelmor.example/support/unsubscribe",
    }),
  ],
  ["a target that is no link", found({ deep_link_value: "spring" }, true), undefined],
  [
    "a return from a payment page",
    found({ scheme: "zelmor", link: "zelmor://adyen", deep_link_value: HOTEL }),
    undefined,
  ],
  [
    "a link that wasn't found",
    { ...found({ scheme: "zelmor", link: HOTEL }), status: "NOT_FOUND" },
    undefined,
  ],
])("%s", async (_name, link, expected) => {
  expect(await toLinkRecord(link)).toEqual(expected);
});

const OTHER = "https://www.zelmor.example";
test.each([
  ["a page of the brand that the app shows", `${OTHER}/fr-FR/hotels/x?a=1`, { path: "hotels/x" }],
  [
    "one that it doesn't",
    `${OTHER}/unsubscribe?id=1`,
    { path: "unsubscribe", page: `${OTHER}/unsubscribe?id=1` },
  ],
  [
    "one whose path merely begins as that of a search",
    `${OTHER}/fr-FR/se-desabonner`,
    { path: "se-desabonner", page: `${OTHER}/fr-FR/se-desabonner` },
  ],
  ["somebody else's page", "https://news.example/hotels/x", { page: "https://news.example/hotels/x" }],
  ["a link of the service that leads nowhere", "https://click.example/abc", undefined],
  [
    "a target with a query of its own",
    `https://go.example/?deep_link_value=${HOTEL}`,
    { path: "hotels/x", params: { checkinDate: "2031-05-02" } },
  ],
])("a click-tracking link to %s", async (_name, url, expected) => {
  globalThis.fetch = jest.fn(() => answer(url));
  const link = found({ host: "click.example", link: "https://click.example/abc" });
  const told = await toLinkRecord(link);
  if (expected) expect(told).toMatchObject(expected);
  else expect(told).toBeUndefined();
  // Before a new guest has seen the app, no browser takes its place.
  if (told?.page) expect(await toLinkRecord({ ...link, isDeferred: true })).toBeUndefined();
});

test("goes on to the other rules when a click-tracking link can't be resolved", async () => {
  globalThis.fetch = jest.fn(() => Promise.reject(new Error("offline")));
  expect(await toLinkRecord(found({ host: "click.example", scheme: "zelmor", link: HOTEL }))).toEqual(
    record(),
  );
});

test("a click-tracking link that nobody has answered in ten seconds leads nowhere any more", async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 11_000));
    return answer("https://www.zelmor.example/hotels/x");
  });
  const record = toLinkRecord(found({ host: "click.example", link: "https://click.example/abc" }));
  await jest.advanceTimersByTimeAsync(11_000);
  expect(await record).toBeUndefined();
  jest.useRealTimers();
});
