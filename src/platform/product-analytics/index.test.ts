import { journal } from "../journal";
import { productAnalytics } from ".";

/** Everything that is due by then has run. */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

test("journals events in order, with what the plugins add", async () => {
  let release = () => {};
  const slowStart = new Promise<void>((resolve) => (release = resolve));
  await productAnalytics.addPlugin({
    name: "slow at first",
    type: "enrichment",
    setup: async () => undefined,
    async execute(event) {
      if (event.event_type === "first") await slowStart;
      return { ...event, event_properties: { ...event.event_properties, added: true } };
    },
  });
  productAnalytics.track("first", { a: 1 });
  productAnalytics.track("second");
  await nextTurn();
  expect(journal.entries()).toEqual([]);
  release();
  await nextTurn();
  expect(journal.entries()).toEqual([
    { service: "product-analytics", name: "first", payload: { a: 1, added: true } },
    { service: "product-analytics", name: "second", payload: { added: true } },
  ]);
});
