export interface DeviceCalendar {
  id: string;
  isPrimary: boolean;
  allowsModifications: boolean;
}

export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  location?: string;
  notes?: string;
}

/** The device's calendars; the permission is "calendar" of `permissions`. Both calls reject on a failure. */
export interface Calendar {
  getCalendars(): Promise<DeviceCalendar[]>;
  createEvent(calendarId: string, event: CalendarEvent): Promise<void>;
}
