import * as RemoteConfig from "@react-native-firebase/remote-config";

import { hasFirebase } from "../firebase.native";
import { readBoolean } from "./readBoolean";
import type { RemoteConfigService } from "./types";

/** The app's own values, for a build without the service. */
let ownDefaults: Record<string, string> = {};

const getService = () => (hasFirebase() ? RemoteConfig.getRemoteConfig() : undefined);

export const remoteConfigService: RemoteConfigService = {
  async setMinimumFetchInterval(milliseconds) {
    const service = getService();
    if (service) service.settings = { ...service.settings, minimumFetchIntervalMillis: milliseconds };
  },
  async setDefaults(defaults) {
    ownDefaults = { ...defaults };
    const service = getService();
    if (service) service.defaultConfig = defaults;
  },
  async fetchAndActivate() {
    const service = getService();
    return service ? RemoteConfig.fetchAndActivate(service) : false;
  },
  getString(key) {
    const service = getService();
    return service ? RemoteConfig.getString(service, key) : (ownDefaults[key] ?? "");
  },
  getBoolean: (key) => readBoolean(remoteConfigService.getString(key)),
  getKeys() {
    const service = getService();
    return Object.keys(service ? RemoteConfig.getAll(service) : ownDefaults);
  },
};
