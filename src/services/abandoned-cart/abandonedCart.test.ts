import { asyncStore } from "@/platform/async-store";

import {
  handleLiveActivityDeepLink,
  isAbandonedCartDeepLink,
  isInitialLiveActivityLaunch,
  wasBookingInitiatedFromLiveActivity,
} from "./liveActivityLink";
import { buildAbandonedCartOfferKey, getStoredAbandonedCartActivity } from "./storedActivity";
import { addOpenCheckout } from "./tunnelPresence";

const LINK = "zelmor://live-activity-cart";
const MINUTE = 60_000;
const NOW = Date.parse("2026-05-01T10:00:00Z");

const offerKey = buildAbandonedCartOfferKey({
  hotelId: 12,
  ratePlanId: "345",
  ratePlanPolicyUuid: "p",
  checkinDate: "2026-05-01",
});
const store = (record: object) => asyncStore.setItem("abandonedCartActivity", JSON.stringify(record));

let now = NOW;
beforeEach(() => {
  now = NOW;
  jest.spyOn(Date, "now").mockImplementation(() => now);
  localStorage.clear();
});

test.each([
  [LINK, true],
  [`${LINK}?utm=x`, true],
  ["/live-activity-cart/", true],
  ["https://www.zelmor.example/live-activity-cart?x=1", true],
  [`${LINK}/extra`, false],
  ["zelmor://hotels?next=/live-activity-cart", false],
  ["", false],
])("%j is the activity's link: %s", (link, expected) => {
  expect(isAbandonedCartDeepLink(link)).toBe(expected);
});

test("leads back to the open checkout and remembers the tap for an hour", async () => {
  expect(offerKey).toBe("12:345:p:2026-05-01");
  await store({ offerKey, offerType: "a&b", endAtMs: NOW + MINUTE });

  expect(await handleLiveActivityDeepLink("zelmor://hotels", true)).toBeNull();
  expect(isInitialLiveActivityLaunch()).toBe(false);
  expect(wasBookingInitiatedFromLiveActivity(offerKey)).toBe(false);

  expect(await handleLiveActivityDeepLink(LINK, true)).toBeNull();
  expect(isInitialLiveActivityLaunch()).toBe(true);
  expect(wasBookingInitiatedFromLiveActivity(offerKey)).toBe(true);
  expect(wasBookingInitiatedFromLiveActivity("another")).toBe(false);

  const leave = addOpenCheckout(offerKey);
  now += 30 * MINUTE; // the hold has ended: the way back stays, the tap doesn't count anew
  expect(await handleLiveActivityDeepLink(LINK, false)).toBe("/(tunnel)?offerType=a%26b");
  now += 31 * MINUTE;
  expect(wasBookingInitiatedFromLiveActivity(offerKey)).toBe(false);
  leave();
});

test("leads straight back to no checkout but the last one opened", async () => {
  await store({ offerKey, offerType: "zelmor", endAtMs: NOW + MINUTE });
  const lead = () => handleLiveActivityDeepLink(LINK, false);
  const leave = addOpenCheckout(offerKey);
  const leaveOther = addOpenCheckout("another");
  expect(await lead()).toBeNull();
  leaveOther();
  expect(await lead()).toBe("/(tunnel)?offerType=zelmor");
  leave();
  expect(await lead()).toBeNull();
});

test.each([
  "{oops",
  "5",
  "[]",
  '{"offerKey":"12:345:p:2026-05-01"}',
  '{"offerKey":12,"endAtMs":1}',
  '{"endAtMs":1,"hotelSlug":{}}',
])("the unreadable record %s counts as none", async (text) => {
  await asyncStore.setItem("abandonedCartActivity", text);
  expect(await getStoredAbandonedCartActivity()).toBeNull();
});
