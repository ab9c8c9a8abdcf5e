export interface DeviceCalendar {
  id: string;
  isPrimary: boolean;
  allowsModifications: boolean;
}

export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  /** The one in which the entry stands, such as "Europe/Paris"; without it, the device's. */
  timeZone?: string;
  location?: string;
  notes?: string;
}

/** The device's calendars; the permission is "calendar" of `permissions`. Both calls reject on a failure. */
export interface Calendar {
  getCalendars(): Promise<DeviceCalendar[]>;
  createEvent(calendarId: string, event: CalendarEvent): Promise<void>;
}
