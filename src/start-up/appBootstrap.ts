/**
 * Sets up what must exist before the first screen. Imported first by the root layout, so it runs once, at load.
 * A vendor kit that throws is reported, and the start goes on.
 */
import "react-native-gesture-handler";

import { LogBox } from "react-native";
import { configureReanimatedLogger, ReanimatedLogLevel } from "react-native-reanimated";

import { AbExposuresPlugin } from "@/analytics/experiments/AbExposuresPlugin";
import { MemoryInfoPlugin } from "@/analytics/product/MemoryInfoPlugin";
import { initBaseClient, initSearchClient } from "@/api/clients";
import { sentryBeforeBreadcrumb } from "@/errors/sentryBeforeBreadcrumb";
import { sentryBeforeSend } from "@/errors/sentryBeforeSend";
import { languageOfDevice } from "@/i18n/languages";
import { consentNotice } from "@/platform/consent";
import { crashReporter } from "@/platform/crash-reporter";
import { locales } from "@/platform/locales";
import { mapToken } from "@/platform/map-token";
import { productAnalytics } from "@/platform/product-analytics";
import { safely } from "@/platform/safely";
import { splash } from "@/platform/splash";
import { followGuestPreferences } from "@/services/guestHeaders";
import { settings } from "@/settings";

/** A full disk is the guest's to mend; the reports would say nothing else. */
const FULL_DISK = ["No space left on device", "NSPOSIXErrorDomain Code=28", "Code=640"];

const ORIGIN = { "X-Zelmor-Origin": "app" };

function appBootstrap(): void {
  configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
  initBaseClient(`${settings.distributionApiHost}/website`, { headers: ORIGIN });
  initSearchClient(`${settings.searchApiHost}/website`, { headers: ORIGIN });
  followGuestPreferences();

  void safely("Starting the crash reporter", () =>
    crashReporter.start({
      environment: "production",
      ignoreErrors: FULL_DISK,
      beforeSend: sentryBeforeSend,
      beforeBreadcrumb: sentryBeforeBreadcrumb,
    }),
  );
  void safely("Starting the map", () => mapToken.apply());
  // Before product analytics starts, so that they enrich its first event too.
  for (const plugin of [new MemoryInfoPlugin(), new AbExposuresPlugin()]) {
    void safely(`Adding the ${plugin.name}`, () => productAnalytics.addPlugin(plugin));
  }
  void safely("Starting the consent notice", () => consentNotice.start({ language: deviceLanguage() }));

  LogBox.ignoreAllLogs();
  splash.hold();
}

/** "pt" for a device in "pt-BR"; only "zh-HK" stays whole, so that its readers are asked in their own characters. */
function deviceLanguage(): string {
  const [device] = locales.list();
  if (!device) return "en";
  return languageOfDevice(device) === "zh-HK" ? "zh-HK" : device.languageTag.split("-")[0]!;
}

appBootstrap();
