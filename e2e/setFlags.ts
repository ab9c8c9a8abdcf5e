import type { Page } from "playwright-core";

/** The A/B flags that the app gets at its start, over those of the local back end. */
export async function setFlags(page: Page, flags: Record<string, "on" | "off">): Promise<void> {
  await page.route("**/_dev/flags", async (route) => {
    const others = await (await route.fetch()).json();
    await route.fulfill({ json: { ...others, ...flags } });
  });
}
