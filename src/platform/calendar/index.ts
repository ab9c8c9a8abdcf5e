import { journal } from "../journal";
import type { Calendar } from "./types";

/** One calendar, whose entries go to the journal. */
export const calendar: Calendar = {
  getCalendars: async () => [{ id: "journal", isPrimary: true, allowsModifications: true }],
  async createEvent(calendarId, event) {
    journal.write({ service: "calendar", name: "create-event", payload: { calendarId, ...event } });
  },
};
