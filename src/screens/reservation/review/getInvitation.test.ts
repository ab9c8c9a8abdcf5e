import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { useTruspilotReviewStore } from "@/stores/useTruspilotReviewStore";

import { getInvitation } from "./getInvitation";

const LINK = "https://reviews.example/evaluate/1";
const review = {
  reviewUuid: "r-1",
  name: "Ana & Li Ruiz",
  email: "ana+zelmor@mail.example",
  comment: "Lovely",
};
const answer = jest.fn<Promise<unknown>, [string]>();
const track = jest.spyOn(productAnalytics, "track");

beforeEach(() => {
  globalThis.fetch = answer as never;
  answer.mockReset().mockResolvedValue({ json: async () => ({ ok: true, link: LINK }) });
  track.mockClear();
  jest.spyOn(locales, "country").mockReturnValue("GB");
  useTruspilotReviewStore.setState({ hasDisplayedTruspilot: false });
});

test.each([
  ["GB", 8, false, { link: LINK, requests: 1, events: 1 }],
  ["GB", 7, false, { link: undefined, requests: 0, events: 1 }],
  ["GB", 10, true, { link: undefined, requests: 0, events: 0 }],
  ["GB", 7, true, { link: undefined, requests: 0, events: 1 }],
  ["CH", 10, false, { link: undefined, requests: 0, events: 0 }],
  [undefined, 10, false, { link: undefined, requests: 0, events: 0 }],
])("in %s, a rating of %i, followed before: %s", async (country, rating, hasFollowed, expected) => {
  jest.spyOn(locales, "country").mockReturnValue(country);
  useTruspilotReviewStore.setState({ hasDisplayedTruspilot: hasFollowed });
  const link = await getInvitation({ ...review, rating });
  expect({ link, requests: answer.mock.calls.length, events: track.mock.calls.length }).toEqual(expected);
});

test("asks with the guest's own name and address, whatever they hold", async () => {
  await getInvitation({ ...review, rating: 9 });
  const { searchParams } = new URL(answer.mock.lastCall![0]);
  expect([...searchParams]).toEqual([
    ["bookingRef", "r-1"],
    ["name", "Ana & Li Ruiz"],
    ["email", "ana+zelmor@mail.example"],
    ["locale", expect.stringMatching(/^[a-z]{2}-[A-Z]{2}$/)],
  ]);
});

test.each<[string, () => Promise<unknown>]>([
  ["says no", async () => ({ json: async () => ({ ok: false, link: LINK }) })],
  ["leads to no web page", async () => ({ json: async () => ({ ok: true, link: "tel:0900" }) })],
  ["isn't readable", async () => ({ json: () => Promise.reject(new SyntaxError("<")) })],
  ["doesn't come", () => Promise.reject(new TypeError("Network request failed"))],
])("there is no invitation when the answer %s", async (_, respond) => {
  answer.mockImplementation(respond);
  expect(await getInvitation({ ...review, rating: 9 })).toBeUndefined();
  expect(track).toHaveBeenCalledWith("trustpilot__comment_submit", { rating: 9, comment: "Lovely" });
});

test.each<[string, () => Promise<unknown>]>([
  ["an answer", () => new Promise(() => {})],
  ["the rest of one, which iPhones never give up", async () => ({ json: () => new Promise(() => {}) })],
])("waits three seconds for %s", async (_, respond) => {
  jest.useFakeTimers();
  answer.mockImplementation(respond);
  const invitation = getInvitation({ ...review, rating: 9 });
  await jest.advanceTimersByTimeAsync(3000);
  expect(await invitation).toBeUndefined();
  jest.useRealTimers();
});
