/** `npm test`: proves the whole project, on a fresh clone too. */
import { command, installPackages } from "./steps.mjs";

await command(async () => {
  await installPackages();
  const { check, journeys, phones } = await import("./tests.mjs");
  const { bringBrowser } = await import("./browser.mjs");
  await bringBrowser();
  const unit = await check();
  await phones();
  const walked = await journeys();
  console.log(`${unit.passed + walked.passed} passed, ${unit.failed + walked.failed} failed`);
});
