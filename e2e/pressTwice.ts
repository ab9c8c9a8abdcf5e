import type { Locator } from "playwright-core";

/** The second press comes before anything is drawn anew. */
export async function pressTwice(button: Locator): Promise<void> {
  await button.click({ trial: true });
  await button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}
