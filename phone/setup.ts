import { NativeModules, Platform } from "react-native";
import "react-native-gesture-handler/jestSetup";

import "./checkoutVendor";

/**
 * The map's token goes to the native side without its kit. Android builds no map without one, and builds a map to switch
 * its telemetry off: there the app would end, here it throws.
 */
let mapToken = "";
NativeModules.RNMBXModule = {
  setAccessToken: async (token: string) => (mapToken = token),
  setTelemetryEnabled: () => NativeModules.RNMBXModule.buildMap(),
  buildMap() {
    if (mapToken.trim() === "") throw new Error("A map needs a token");
  },
};

NativeModules.RNCWebViewModule = { shouldStartLoadWithLockIdentifier: () => undefined };

/** In a development build this is the bundler's address, not the back end's. */
Object.assign(globalThis, { location: new URL("http://bundler.test:8081") });

/** The phones' script engine knows no more of it. */
const INTL_ON_PHONES = ["Collator", "DateTimeFormat", "NumberFormat", "getCanonicalLocales"];
for (const name of Object.getOwnPropertyNames(Intl)) {
  if (!INTL_ON_PHONES.includes(name)) Reflect.deleteProperty(Intl, name);
}
Reflect.deleteProperty(Intl.NumberFormat.prototype, "formatToParts");

/** iPhones round a half to the even number. */
if (Platform.OS === "ios") {
  Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
    construct: (NumberFormat, [locale, options]) =>
      new NumberFormat(locale, { ...options, roundingMode: "halfEven" }),
  });
}

/** Every kit that stays off without a key has one, so that each of them is started. */
Object.assign(process.env, {
  EXPO_PUBLIC_SENTRY_DSN: "dsn",
  EXPO_PUBLIC_AMPLITUDE_API_KEY: "key",
  EXPO_PUBLIC_KAMELEOON_SITE_CODE: "code",
  EXPO_PUBLIC_APPSFLYER_DEV_KEY: "key",
  EXPO_PUBLIC_APPSFLYER_APP_ID: "id",
  EXPO_PUBLIC_BRAZE_API_KEY: "key",
  EXPO_PUBLIC_BRAZE_ENDPOINT: "endpoint",
  EXPO_PUBLIC_CHECKOUT_APPLE_MERCHANT_ID: "merchant",
});

/** Nothing is laid out here: the list is as large as the window, and its rows are as high as a card. */
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => ({
  ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 400 }),
}));
