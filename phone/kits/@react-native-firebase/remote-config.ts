interface Service {
  settings: object;
  defaultConfig: Record<string, string>;
}

const service: Service = { settings: {}, defaultConfig: {} };

/** Nothing but the app's own values is active. */
export const getRemoteConfig = () => service;
export const fetchAndActivate = async () => false;
export const getString = ({ defaultConfig }: Service, key: string) => defaultConfig[key] ?? "";
export const getAll = ({ defaultConfig }: Service) => defaultConfig;
