import type { AttributionLink } from "@/platform/attribution/types";

import { toLinkRecord } from "./toLinkRecord";

jest.mock("@/settings", () => ({
  settings: { attributionLinkHosts: "click.example, go.example", linkHosts: "" },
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

test("goes on to the other rules when a click-tracking link can't be resolved", async () => {
  globalThis.fetch = jest.fn(() => Promise.reject(new Error("offline")));
  expect(await toLinkRecord(found({ host: "click.example", scheme: "zelmor", link: HOTEL }))).toEqual(
    record(),
  );
});
