import { journal } from "../journal";
import { productAnalytics } from ".";

it("journals events in order, with what the plugins add", async () => {
  await productAnalytics.addPlugin({
    name: "slow at first",
    type: "enrichment",
    setup: async () => undefined,
    async execute(event) {
      if (event.event_type === "first") await new Promise((resolve) => setTimeout(resolve, 5));
      return { ...event, event_properties: { ...event.event_properties, added: true } };
    },
  });
  productAnalytics.track("first", { a: 1 });
  productAnalytics.track("second");
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(journal.entries()).toEqual([
    { service: "product-analytics", name: "first", payload: { a: 1, added: true } },
    { service: "product-analytics", name: "second", payload: { added: true } },
  ]);
});
