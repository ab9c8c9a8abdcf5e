/** `npm start`: the whole app in the browser, against the local back end. */
import { parseArgs } from "node:util";
import { BROWSER_APP, buildBrowserApp, command, installPackages, startBackEnd } from "./steps.mjs";

await command(async () => {
  const { values } = parseArgs({ options: { port: { type: "string" } } });
  await installPackages();
  await buildBrowserApp();
  const backEnd = startBackEnd(["--app", BROWSER_APP, ...(values.port ? ["--port", values.port] : [])]);
  console.log(
    `Zelmor runs at ${await backEnd.address}   (Ctrl+C stops it; ${await backEnd.address}/_dev for developers)`,
  );
  process.exitCode = await backEnd.ended;
});
