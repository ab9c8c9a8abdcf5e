/**
 * Starts the local back end from the command line:
 *
 *   npx tsx backend/main.ts [--port 4810] [--app dist/browser] [--host 0.0.0.0] [--log]
 *
 * Prints the one address under which everything answers. A port that is taken gives way to the next free one.
 * Only this machine reaches it unless `--host 0.0.0.0` opens it to a phone in the same network.
 */
import { parseArgs } from "node:util";

import { DEFAULT_PORT, listenOnFreePort } from "./listen";
import { createBackend } from "./server";

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: "string", short: "p" },
      app: { type: "string" },
      host: { type: "string" },
      log: { type: "boolean" },
    },
  });
  const port = values.port === undefined ? DEFAULT_PORT : Number(values.port);
  if (!Number.isInteger(port) || port < 1 || port > 65_535) throw new Error(`"${values.port}" is no port.`);

  const app = await createBackend({ appFolder: values.app, log: values.log ? console.log : undefined });
  for (const signal of ["SIGINT", "SIGTERM"] as const) {
    process.once(signal, () => void app.close().then(() => process.exit(0)));
  }
  console.log(await listenOnFreePort(app, { port, host: values.host }));
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
