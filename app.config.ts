import type { ExpoConfig } from "expo/config";

import { version } from "./package.json";
import fonts from "./src/assets/fonts/fonts.json";

/** "dev" builds the developers' catalogue of components in place of the app (`npm run catalogue`). */
const routerRoot = process.env.ZELMOR_ROUTER_ROOT ?? "app";

const config: ExpoConfig = {
  name: "Zelmor",
  slug: "zelmor",
  scheme: "zelmor",
  version,
  orientation: "portrait",
  userInterfaceStyle: "light",
  ios: { bundleIdentifier: "example.zelmor.app", supportsTablet: false },
  android: { package: "example.zelmor.app" },
  web: { bundler: "metro", output: "single" },
  plugins: [
    ["expo-router", { root: routerRoot }],
    ["expo-font", fonts],
  ],
  experiments: { typedRoutes: true, reactCompiler: true },
};

export default config;
