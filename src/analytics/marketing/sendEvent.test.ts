import { appAnalytics } from "@/platform/app-analytics";
import { attribution } from "@/platform/attribution";
import { engagement } from "@/platform/engagement";
import { journal } from "@/platform/journal";
import { productAnalytics } from "@/platform/product-analytics";

import { EventName } from "./eventNames";
import { sendEvent } from "./sendEvent";
import { hotelCardClickTag } from "./tags";

const SERVICES = ["app-analytics", "engagement", "product-analytics", "attribution"];
const vendors = {
  "app-analytics": jest.spyOn(appAnalytics, "logEvent"),
  engagement: jest.spyOn(engagement, "logEvent"),
  "product-analytics": jest.spyOn(productAnalytics, "track"),
  attribution: jest.spyOn(attribution, "logEvent"),
};
const consoleError = jest.spyOn(console, "error").mockImplementation(() => undefined);

/** The services that got the event, in order, with what they got. */
async function received() {
  await new Promise((resolve) => setTimeout(resolve));
  return journal
    .entries()
    .filter(({ name }) => name !== "start")
    .map(({ service, name, payload }) => [service, name, payload]);
}

beforeEach(() => {
  journal.clear();
  consoleError.mockClear();
});

test("tells all four services, each in its own terms", async () => {
  await sendEvent(EventName.Purchase, { af_price: 12.5, hotel_slug: "x", nested: { af_a: 1 } });
  const stripped = { price: 12.5, hotel_slug: "x", nested: { af_a: 1 } };
  expect(await received()).toEqual(
    expect.arrayContaining([
      ["app-analytics", "purchase", stripped],
      ["engagement", "purchase", { ...stripped, commercial_type: "zelmor" }],
      ["product-analytics", "purchase", stripped],
      ["attribution", "purchase", { af_price: 12.5, hotel_slug: "x", nested: { af_a: 1 } }],
    ]),
  );
  const order = Object.values(vendors).map((vendor) => vendor.mock.invocationCallOrder[0]);
  expect(order).toEqual([...order].sort((a = 0, b = 0) => a - b));

  await sendEvent(EventName.Purchase, { commercial_type: "daypass" });
  expect(vendors.engagement).toHaveBeenLastCalledWith("purchase", { commercial_type: "daypass" });
});

test.each(Object.entries(vendors))("reaches the others while %s fails", async (failing, vendor) => {
  vendor.mockImplementationOnce(() => {
    throw new Error("down");
  });
  await sendEvent(EventName.AddToWishlist, {});
  const services = (await received()).map(([service]) => service);
  expect(services.sort()).toEqual(SERVICES.filter((service) => service !== failing).sort());
  expect(consoleError.mock.calls).toEqual([["[ZELMOR] Error sending marketing event: ", new Error("down")]]);
});

test("keeps some events to product analytics", async () => {
  await hotelCardClickTag({ af_content_id: 1 });
  expect(await received()).toEqual([["product-analytics", "hotel_card_click", { content_id: 1 }]]);
});
