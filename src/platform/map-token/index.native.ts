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

/** Without any token Android's kit ends the app at its first map, and the switch for its telemetry builds one. */
const NO_TOKEN = "none";

export const mapToken: MapToken = {
  apply: () => void safely("map token", () => kit().setAccessToken(settings.mapToken || NO_TOKEN)),
  turnTelemetryOff: () => void safely("map telemetry", () => kit().setTelemetryEnabled(false)),
};
