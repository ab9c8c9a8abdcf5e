import { spawn } from "node:child_process";
import { command, installPackages, root, startBackEnd } from "./steps.mjs";

/** The local back end, and the bundler that builds anew at every change. */
export function liveReload(extraEnv = {}) {
  return command(async () => {
    await installPackages();
    const backEnd = startBackEnd([]);
    const bundler = spawn("npx", ["expo", "start", "--web", "--offline"], {
      cwd: root,
      stdio: "inherit",
      env: {
        ...process.env,
        ...extraEnv,
        BROWSER: "none",
        EXPO_NO_TELEMETRY: "1",
        EXPO_PUBLIC_LOCAL_BACKEND: await backEnd.address,
      },
      shell: process.platform === "win32",
    });
    bundler.on("close", backEnd.stop);
    await backEnd.ended;
    bundler.kill();
  });
}
