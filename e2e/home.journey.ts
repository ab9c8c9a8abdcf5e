import assert from "node:assert/strict";

import { journey } from "./journey";
import { setFlags } from "./setFlags";

const CARD = "MAP_SEARCH_LIST_ITEM_CARD";

journey(
  "A quick filter leads through the destination to filtered results",
  async ({ page, open, received }) => {
    await setFlags(page, { new_home_page: "on" });
    await open();
    await page.getByTestId("home-skeleton").waitFor({ state: "detached" });
    await page.getByRole("button", { name: "Bathtub" }).dblclick();
    await page.getByTestId("MAP_SEARCH_INPUT").waitFor();
    await page.getByRole("button", { name: "Manchester" }).filter({ visible: true }).click();
    await page.waitForURL(/\/explore/);
    await page.getByTestId(CARD).first().waitFor();

    const { query } = (await received("/website/search/hotels")).at(-1)!;
    assert.match(String(query.placeSlug), /manchester$/);
    assert.deepEqual(query["superFilterIds[]"], "6");
  },
);
