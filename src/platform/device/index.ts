import { version } from "../../../package.json";
import type { Device } from "./types";

export const device: Device = {
  appVersion: version,
  systemVersion: "browser",
  isPhysical: true,
  // A browser doesn't tell.
  getMemory: async () => ({ totalBytes: 0, usedBytes: 0 }),
};
