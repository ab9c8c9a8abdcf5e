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

journey(
  "On a slow line the deals come where they belong, and push nothing",
  async ({ page, open, switchOn }) => {
    await setFlags(page, { new_home_page: "on" });
    await switchOn({ path: "/search/hotels*", effect: "slow", delay: 6000 });
    await open();
    await page.getByTestId("home-skeleton").waitFor();
    await page.getByTestId("home-skeleton").waitFor({ state: "detached" });
    const trending = page.getByRole("heading", { name: "Trending now" });
    const deals = page.getByRole("heading", { name: /off in London/ });
    const { y } = (await trending.boundingBox())!;
    assert.equal(await deals.count(), 0);
    await deals.waitFor();
    assert.ok((await deals.boundingBox())!.y < y);
    assert.equal((await trending.boundingBox())!.y, y);
  },
);
