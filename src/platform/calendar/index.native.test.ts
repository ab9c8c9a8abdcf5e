import { getCalendars, getDefaultCalendarSync } from "expo-calendar";
import { Platform } from "react-native";

import { calendar } from "./index.native";

jest.mock("expo-calendar", () => ({
  EntityTypes: { EVENT: "event" },
  getCalendars: jest.fn(),
  getDefaultCalendarSync: jest.fn(),
}));

test.each([
  ["android", { id: "a", isPrimary: true }, { id: "b", isPrimary: false }, "a"],
  ["ios", { id: "a" }, { id: "b" }, "b"],
])("finds the guest's main calendar on %s", async (system, first, second, primary) => {
  jest.replaceProperty(Platform, "OS", system as "ios");
  jest.mocked(getCalendars).mockResolvedValue([first, second] as never);
  jest.mocked(getDefaultCalendarSync).mockReturnValue({ id: "b" } as never);
  const calendars = await calendar.getCalendars();
  expect(calendars.filter((one) => one.isPrimary).map((one) => one.id)).toEqual([primary]);
});
