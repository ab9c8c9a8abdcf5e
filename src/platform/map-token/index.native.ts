import Mapbox from "@rnmapbox/maps";

import { settings } from "@/settings";

import { safely } from "../safely";
import type { MapToken } from "./types";

export const mapToken: MapToken = {
  apply() {
    if (settings.mapToken) void safely("map token", () => Mapbox.setAccessToken(settings.mapToken));
  },
  turnTelemetryOff: () => void safely("map telemetry", () => Mapbox.setTelemetryEnabled(false)),
};
