import { version } from "../../../package.json";
import type { Device } from "./types";

export const device: Device = {
  appVersion: version,
  systemVersion: "browser",
  isPhysical: true,
  async getMemory() {
    throw new Error("A browser doesn't tell the device's memory");
  },
};
