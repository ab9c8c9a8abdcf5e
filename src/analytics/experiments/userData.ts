/** What the A/B-testing service knows of the guest, so that experiments can address a part of them. */
import { Platform } from "react-native";

import { abClient } from "@/platform/ab-client";
import type { AbData } from "@/platform/ab-client/types";
import { device } from "@/platform/device";
import { locales } from "@/platform/locales";
import { useAuthStore } from "@/stores/useAuthStore";
import { languageOf, useUserStore } from "@/stores/useUserStore";

import { refreshVariations } from "./refreshVariations";

/** The index of each attribute in the service's project. */
export const USER_ATTRIBUTS = {
  language: 0,
  currency: 1,
  locale: 2,
  country: 3,
  isLoggedIn: 4,
  userDidBookBefore: 5,
  os: 6,
  os_version: 7,
  app_version: 8,
} as const;
type Attributes = Partial<Record<keyof typeof USER_ATTRIBUTS, string>>;

const getLanguage = () => languageOf(useUserStore.getState());
const getCurrency = () => useUserStore.getState().currency;
const getCountry = () => locales.list()[0]?.regionCode ?? "";
const getLocale = () => `${getLanguage()}-${getCountry()}`;

/** Pass the signed-in state while the store doesn't say so yet: during a sign-in or a sign-out. */
export function setKameleoonUser(isLoggedIn = useAuthStore.getState().isLoggedIn): void {
  const appVersion = device.appVersion ?? "100.0.0";
  const attributes = {
    language: getLanguage(),
    currency: getCurrency(),
    locale: getLocale(),
    country: getCountry(),
    isLoggedIn: String(isLoggedIn),
    userDidBookBefore: String(useUserStore.getState().hasJustMadeReservation),
    os: Platform.OS,
    os_version: `${Platform.OS} ${device.systemVersion}`,
    app_version: appVersion,
  };
  push("user", [...toData(attributes), { appVersion }]);
}

/** After a change of language. */
export function setKameleoonLanguage(): void {
  push("language", toData({ language: getLanguage(), locale: getLocale() }));
}

/** After a change of currency. */
export function setKameleoonCurrency(): void {
  push("currency", toData({ currency: getCurrency() }));
}

export const useKameleoonAddData = () => ({ setKameleoonUser, setKameleoonLanguage, setKameleoonCurrency });

const toData = (attributes: Attributes): AbData[] =>
  Object.entries(attributes).map(([name, value]) => ({
    index: USER_ATTRIBUTS[name as keyof typeof USER_ATTRIBUTS],
    value,
  }));

/** What a guest is can change what they see: the variations are read anew after every push. */
function push(label: string, items: AbData[]): void {
  try {
    const visitorCode = abClient.getVisitorCode();
    if (!visitorCode) {
      console.warn("[KAMELEOON] visitorCode not ready yet, skipping addData");
      return;
    }
    for (const item of items) abClient.addData(visitorCode, item);
    abClient.flush();
  } catch (error) {
    console.error(`[KAMELEOON] error adding ${label} data: `, error);
  }
  refreshVariations();
}
