/** `npm run check`: types, lint and Jest. */
import { command, installPackages } from "./steps.mjs";

await command(async () => {
  await installPackages();
  await (await import("./tests.mjs")).check();
});
