/** `npm run dev`: as `npm start`, with live reload. */
import { spawn } from "node:child_process";
import { command, installPackages, root, startBackEnd } from "./steps.mjs";

await command(async () => {
  await installPackages();
  const backEnd = startBackEnd([]);
  const address = await backEnd.address;
  const bundler = spawn("npx", ["expo", "start", "--web", "--offline"], {
    cwd: root,
    stdio: "inherit",
    env: { ...process.env, EXPO_NO_TELEMETRY: "1", BROWSER: "none", EXPO_PUBLIC_LOCAL_BACKEND: address },
    shell: process.platform === "win32",
  });
  bundler.on("close", backEnd.stop);
  await backEnd.ended;
  bundler.kill();
});
