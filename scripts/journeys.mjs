/** `npm run journeys [name …]`: the browser journeys, all or those whose file names hold a name. */
import { command, installPackages } from "./steps.mjs";

await command(async () => {
  await installPackages();
  await (await import("./tests.mjs")).journeys(process.argv.slice(2));
});
