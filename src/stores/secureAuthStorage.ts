/**
 * Where the signed-in session is kept: whole, in one entry of the device's secure store. Earlier versions kept it in
 * the ordinary storage; the first read moves it.
 *
 * No call rejects: a failure is reported, and the session in memory stays the valid one for this launch.
 */
import { asyncStore } from "@/platform/async-store";
import { crashReporter } from "@/platform/crash-reporter";
import { secureStore } from "@/platform/secure-store";

import { keysAtStart } from "./keysAtStart";
import type { TextStorage } from "./persistedStore";

const SECURE_KEY = "persist_auth";
const LEGACY_KEY = "persist:auth";

type Context =
  "getItem" | "setItem" | "removeItem" | "clear" | "getAllKeys" | "migrate-write" | "migrate-cleanup";

const reportAs = (context: Context) => (error: unknown) =>
  crashReporter.captureException(error, { tags: { area: "auth-secure-storage", context } });

/** The secure store of a phone outlives the app: a session left from before a reinstallation doesn't count. */
async function isDeviceWiped(): Promise<boolean> {
  try {
    return (await keysAtStart).length === 0;
  } catch (error) {
    reportAs("getAllKeys")(error);
    return false;
  }
}

async function read(): Promise<string | null> {
  const stored = await secureStore.getItem(SECURE_KEY);
  if (stored) {
    if (!(await isDeviceWiped())) return stored;
    await secureStore.removeItem(SECURE_KEY).catch(() => undefined);
    return null;
  }

  const legacy = await asyncStore.getItem(LEGACY_KEY);
  if (!legacy) return null;
  try {
    await secureStore.setItem(SECURE_KEY, legacy);
  } catch (error) {
    // The old copy stays, and the next launch tries again.
    reportAs("migrate-write")(error);
    return legacy;
  }
  await asyncStore.removeItem(LEGACY_KEY).catch(reportAs("migrate-cleanup"));
  return legacy;
}

async function remove(context: Context): Promise<void> {
  await secureStore.removeItem(SECURE_KEY).catch(reportAs(context));
  await asyncStore.removeItem(LEGACY_KEY).catch(() => undefined);
}

export const secureAuthStorage: TextStorage & { removeItem: () => Promise<void> } = {
  getItem: () =>
    read().catch((error: unknown) => {
      reportAs("getItem")(error);
      return null;
    }),
  setItem: (_name, text) => secureStore.setItem(SECURE_KEY, text).catch(reportAs("setItem")),
  removeItem: () => remove("removeItem"),
};

/** Part of signing out. */
export const clearSecureAuthStorage = (): Promise<void> => remove("clear");
