import { reloadAppAsync } from "expo";
import { getCalendars } from "expo-localization";

import { safely } from "../safely";
import type { TimeZone } from "./types";

export const timeZone: TimeZone = {
  current: () => getCalendars()[0]?.timeZone ?? undefined,
  restartApp: () => void safely("time zone", () => reloadAppAsync("The time zone has changed")),
};
