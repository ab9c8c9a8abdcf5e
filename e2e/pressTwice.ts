import type { Locator } from "playwright-core";

/** So quickly that nothing is drawn anew between the presses, however slow the machine. */
export async function pressAtOnce(button: Locator, times: number): Promise<void> {
  await button.click({ trial: true });
  await button.evaluate((element: HTMLElement, times) => {
    for (let press = 0; press < times; press++) element.click();
  }, times);
}

export const pressTwice = (button: Locator): Promise<void> => pressAtOnce(button, 2);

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
