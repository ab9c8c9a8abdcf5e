import { spawn } from "node:child_process";
import path from "node:path";

import { command, installPackages, root, startBackEnd } from "./steps.mjs";

/** The local back end, and the bundler that builds anew at every change. */
export function liveReload(extraEnv = {}) {
  return command(async () => {
    await installPackages();
    const backEnd = startBackEnd([], { isWatching: true });
    // Not through npx, which would leave it running when this command is stopped.
    const expo = path.join(root, "node_modules", "expo", "bin", "cli");
    const bundler = spawn(process.execPath, [expo, "start", "--web", "--offline"], {
      cwd: root,
      stdio: "inherit",
      env: {
        ...process.env,
        ...extraEnv,
        BROWSER: "none",
        EXPO_NO_TELEMETRY: "1",
        EXPO_PUBLIC_LOCAL_BACKEND: await backEnd.address,
      },
    });
    bundler.on("close", backEnd.stop);
    await backEnd.ended;
    bundler.kill();
  });
}
