import type { Locator } from "playwright-core";

/** The second press comes before anything is drawn anew. */
export async function pressTwice(button: Locator): Promise<void> {
  await button.click({ trial: true });
  await button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

/** The second press comes as soon as a list has opened, and lands on what lies there in the middle of the window. */
export async function pressUntilOpen(button: Locator): Promise<void> {
  await button.evaluate(async (element: HTMLElement) => {
    element.scrollIntoView({ block: "center" });
    const { x, y, width, height } = element.getBoundingClientRect();
    element.click();
    while (!document.querySelector('[role="dialog"]')) await new Promise(requestAnimationFrame);
    (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
  });
}
