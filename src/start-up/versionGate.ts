/** Compares the app's version with the oldest ones that may run, and that should. */
import { logDeprecatedAppView } from "@/analytics/events/catalogue";
import { device } from "@/platform/device";
import { getRemoteConfigValue } from "@/vendors/remote-config/remoteConfig";

export enum VersionIs {
  LessThan = -1,
  EqualTo = 0,
  GreaterThan = 1,
}

/** Part by part, as numbers. Parts that only one of them has don't count: 8.6 equals 8.6.1. */
export function versionCompare(a: string, b: string): VersionIs {
  const ours = a.split(".");
  const theirs = b.split(".");
  for (let index = 0; index < Math.min(ours.length, theirs.length); index++) {
    const order = compareNumbers(Number(ours[index]), Number(theirs[index]));
    if (order !== VersionIs.EqualTo) return order;
  }
  return VersionIs.EqualTo;
}

/** What is no number comes before every number. */
function compareNumbers(a: number, b: number): VersionIs {
  if (Number.isNaN(a) && Number.isNaN(b)) return VersionIs.EqualTo;
  if (a > b || Number.isNaN(b)) return VersionIs.GreaterThan;
  return a < b || Number.isNaN(a) ? VersionIs.LessThan : VersionIs.EqualTo;
}

/** An app that can't tell its version is never asked to update. */
const UNKNOWN_VERSION = "100.0.0";

export function checkVersion(): { mandatory: boolean; recommended: boolean } {
  try {
    const version = device.appVersion ?? UNKNOWN_VERSION;
    const isBelow = (key: "minimumMandatoryVersion" | "minimumRecommendedVersion") =>
      versionCompare(version, getRemoteConfigValue(key)) === VersionIs.LessThan;

    if (isBelow("minimumMandatoryVersion")) return { mandatory: true, recommended: false };
    if (isBelow("minimumRecommendedVersion")) {
      logDeprecatedAppView();
      return { mandatory: false, recommended: true };
    }
  } catch (error) {
    console.warn("Version check failed", error);
  }
  return { mandatory: false, recommended: false };
}
