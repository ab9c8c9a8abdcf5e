import type { Page } from "playwright-core";

import { SEED_PASSWORD } from "../backend/seed";

/** Fills in the login form and sends it. */
export async function logIn(page: Page, email: string, password = SEED_PASSWORD): Promise<void> {
  await page.getByTestId("PROFILE_LOGIN_EMAIL_INPUT").fill(email);
  await page.getByTestId("PROFILE_LOGIN_PASSWORD_INPUT").fill(password);
  await page.getByTestId("PROFILE_LOGIN_SUBMIT_BTN").click();
}
