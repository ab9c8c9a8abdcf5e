import { existsSync } from "node:fs";
import type { ExpoConfig } from "expo/config";

import { version } from "./package.json";
import fonts from "./src/assets/fonts/fonts.json";

/** "dev/routes" builds the developers' catalogue of components in place of the app. */
const routerRoot = process.env.ZELMOR_ROUTER_ROOT ?? "app";

/**
 * What the phone kits need in the native projects. Google's services files and the crash reporter's project come from
 * the build's environment: without them those kits stay out and everything else builds.
 */
const googleServices = {
  android: process.env.GOOGLE_SERVICES_JSON ?? "google-services.json",
  ios: process.env.GOOGLE_SERVICE_INFO_PLIST ?? "GoogleService-Info.plist",
};
const hasFirebase = existsSync(googleServices.android) && existsSync(googleServices.ios);

const phoneKits: NonNullable<ExpoConfig["plugins"]> = [
  ["expo-secure-store", { faceIDPermission: false }],
  "expo-localization",
  [
    "expo-location",
    {
      locationWhenInUsePermission: "Zelmor shows the hotels around you and how far they are.",
      locationAlwaysAndWhenInUsePermission: false,
      locationAlwaysPermission: false,
      motionUsagePermission: false,
    },
  ],
  ["expo-calendar", { calendarPermission: "Zelmor adds your bookings to your calendar.", remindersPermission: false }],
  "expo-notifications",
  [
    "expo-tracking-transparency",
    { userTrackingPermission: "This lets Zelmor show you offers that fit, also outside the app." },
  ],
  "@rnmapbox/maps",
  "react-native-appsflyer",
  [
    "@braze/expo-plugin",
    {
      enableBrazeIosPush: true,
      // The app asks for the permission, and takes the guest where a notification leads.
      iosRequestPushPermissionsAutomatically: false,
      androidHandlePushDeepLinksAutomatically: false,
      enableFirebaseCloudMessaging: hasFirebase,
    },
  ],
  ...(process.env.SENTRY_ORG ? ["@sentry/react-native"] : []),
  ...(hasFirebase
    ? [
        "@react-native-firebase/app",
        "@react-native-firebase/analytics",
        [
          "expo-build-properties",
          { ios: { useFrameworks: "static", forceStaticLinking: ["RNFBApp", "RNFBAnalytics", "RNFBConfig"] } },
        ] as [string, object],
      ]
    : []),
];

const IMAGES = "./src/assets/images";
const SPLASH = { image: `${IMAGES}/splash.png`, imageWidth: 120, backgroundColor: "#FFFFFF" };

const config: ExpoConfig = {
  name: "Zelmor",
  slug: "zelmor",
  scheme: "zelmor",
  version,
  orientation: "portrait",
  userInterfaceStyle: "light",
  icon: `${IMAGES}/icon.png`,
  ios: {
    bundleIdentifier: "example.zelmor.app",
    supportsTablet: false,
    ...(hasFirebase && { googleServicesFile: googleServices.ios }),
  },
  android: {
    package: "example.zelmor.app",
    adaptiveIcon: { foregroundImage: `${IMAGES}/adaptive-icon.png`, backgroundColor: "#FE7335" },
    ...(hasFirebase && { googleServicesFile: googleServices.android }),
  },
  web: { bundler: "metro", output: "single", favicon: `${IMAGES}/favicon.png` },
  plugins: [["expo-router", { root: routerRoot }], ["expo-font", fonts], ["expo-splash-screen", SPLASH], ...phoneKits],
  // The catalogue must not overwrite the types of the app's routes.
  experiments: { typedRoutes: routerRoot === "app", reactCompiler: true },
};

export default config;
