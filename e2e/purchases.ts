import assert from "node:assert/strict";

import { eventually } from "./eventually";
import type { Journey } from "./journey";

/** What each service heard of the purchase, as "service name". */
export async function listPurchases({ journal }: Journey) {
  const isPurchase = ({ service, name, payload }: Awaited<ReturnType<typeof journal>>[number]) =>
    /purchase/.test(name) ||
    (service === "ab-client" && name === "conversion" && (payload as { goalId: number }).goalId === 315642);
  return (await journal()).filter(isPurchase).map(({ service, name }) => `${service} ${name}`);
}

/** Each service has heard of one. */
export async function expectOnePurchase(it: Journey) {
  const expected = [
    "ab-client conversion",
    "app-analytics purchase",
    "attribution completed_purchase",
    "attribution purchase",
    // The event, and the revenue.
    "engagement purchase",
    "engagement purchase",
    "product-analytics purchase",
  ];
  await eventually(async () => assert.deepEqual((await listPurchases(it)).sort(), expected));
  await it.page.waitForTimeout(500);
  assert.equal((await listPurchases(it)).length, expected.length);
}
