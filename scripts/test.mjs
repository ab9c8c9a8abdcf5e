/** `npm test`: proves the whole project, on a fresh clone too. */
import { command, installPackages } from "./steps.mjs";

await command(async () => {
  await installPackages();
  const { check, journeys, phones } = await import("./tests.mjs");
  const { findBrowser } = await import("./browser.mjs");
  findBrowser(); // Its absence should not show only after minutes.
  const unit = await check();
  await phones();
  const walked = await journeys();
  console.log(`${unit.passed + walked.passed} passed, ${unit.failed + walked.failed} failed`);
});
