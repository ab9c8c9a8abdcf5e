import { EntityTypes, ExpoCalendar, getCalendars, getDefaultCalendarSync } from "expo-calendar";
import { Platform } from "react-native";

import type { Calendar } from "./types";

/** iOS marks no calendar as primary; the one it puts new entries into is what the guest means by "my calendar". */
function getDefaultId(): string | undefined {
  if (Platform.OS !== "ios") return undefined;
  try {
    return getDefaultCalendarSync().id;
  } catch {
    // The guest has none, which is an answer too.
    return undefined;
  }
}

export const calendar: Calendar = {
  async getCalendars() {
    const defaultId = getDefaultId();
    return (await getCalendars(EntityTypes.EVENT)).map(({ id, isPrimary, allowsModifications }) => ({
      id,
      isPrimary: isPrimary ?? id === defaultId,
      allowsModifications,
    }));
  },
  async createEvent(calendarId, { title, start, end, timeZone, location, notes }) {
    const target = await ExpoCalendar.get(calendarId);
    await target.createEvent({
      title,
      startDate: start,
      endDate: end,
      // Android has one for each end.
      ...(timeZone && { timeZone, endTimeZone: timeZone }),
      location,
      notes,
    });
  },
};
