import type { MapToken } from "./types";

/** The browser's map needs no token and reports nothing. */
export const mapToken: MapToken = {
  apply() {},
  turnTelemetryOff() {},
};
