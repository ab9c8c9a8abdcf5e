import { NativeModules } from "react-native";

import { settings } from "@/settings";

import { safely } from "../safely";
import type { MapToken } from "./types";

/** What `@rnmapbox/maps` calls, too. Importing that would bring the whole map into the start of the app. */
interface MapKit {
  setAccessToken(token: string): Promise<string | null>;
  setTelemetryEnabled(isEnabled: boolean): void;
}
const kit = (): MapKit => NativeModules.RNMBXModule;

export const mapToken: MapToken = {
  apply() {
    if (settings.mapToken) void safely("map token", () => kit().setAccessToken(settings.mapToken));
  },
  turnTelemetryOff: () => void safely("map telemetry", () => kit().setTelemetryEnabled(false)),
};
