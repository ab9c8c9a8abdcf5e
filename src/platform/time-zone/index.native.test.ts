import { reloadAppAsync } from "expo";
import { clearInitialURL } from "expo-linking";
import { Linking, Platform } from "react-native";

import { engagement } from "../engagement";
import { timeZone } from "./index.native";

jest.mock("expo", () => ({ reloadAppAsync: jest.fn() }));
jest.mock("expo-linking", () => ({ clearInitialURL: jest.fn() }));
jest.mock("expo-localization", () => ({ getCalendars: () => [] }));

const LINK = "zelmor://hotels/x";

test.each<[typeof Platform.OS, string, string | null, string | undefined, boolean]>([
  ["android", "no link", null, undefined, true],
  ["android", "a link", LINK, undefined, false],
  ["ios", "a link", LINK, undefined, true],
  ["ios", "a notification", null, LINK, false],
])("on %s, after %s, the app starts again only where no old link comes with it", async (...row) => {
  const [system, , link, url, restarts] = row;
  jest.replaceProperty(Platform, "OS", system);
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(link);
  jest.spyOn(engagement, "getLaunchNotification").mockResolvedValue({ url, wasOpened: true });
  for (const call of [reloadAppAsync, clearInitialURL]) jest.mocked(call).mockClear();
  timeZone.restartApp();
  await new Promise((resolve) => setTimeout(resolve));
  const times = restarts ? 1 : 0;
  expect(reloadAppAsync).toHaveBeenCalledTimes(times);
  expect(clearInitialURL).toHaveBeenCalledTimes(times);
});
