import { readDeveloperSwitches } from "../developerSwitches";
import { readBoolean } from "./readBoolean";
import type { RemoteConfigService } from "./types";

let defaults: Record<string, string> = {};
let fetched: Record<string, string> = {};

/** Values come from the local back end's file. */
export const remoteConfigService: RemoteConfigService = {
  async setMinimumFetchInterval() {},
  async setDefaults(values) {
    defaults = { ...values };
  },
  async fetchAndActivate() {
    const before = JSON.stringify(fetched);
    fetched = await readDeveloperSwitches("remote-config");
    return JSON.stringify(fetched) !== before;
  },
  getString: (key) => fetched[key] ?? defaults[key] ?? "",
  getBoolean: (key) => readBoolean(remoteConfigService.getString(key)),
  getKeys: () => [...new Set([...Object.keys(defaults), ...Object.keys(fetched)])],
};
