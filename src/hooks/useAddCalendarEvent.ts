import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { intlShape } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { calendar } from "@/platform/calendar";
import { linking } from "@/platform/linking";
import { permissions } from "@/platform/permissions";
import { systemAlert } from "@/platform/system-alert";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { chooseCalendar, toCalendarEvent } from "./calendarEntry";

const text = (id: MessageId) => intlShape.formatMessage({ id });

/** Puts a booking into the guest's calendar and says so. */
async function onCreateEvent(booking?: TunnelBookingDTO | null): Promise<void> {
  if (!booking) return;
  try {
    if ((await permissions.request("calendar")) !== "granted") return showPermissionAlert();
    const target = chooseCalendar(await calendar.getCalendars());
    if (!target) throw new Error("The device has no calendar");
    const words = {
      booking: text("booking.confirmation.calendar.title"),
      reservationNumber: text("common.form.label.reservation.number"),
    };
    await calendar.createEvent(target.id, toCalendarEvent(booking, words));
    systemAlert.show({
      title: text("booking.confirmation.calendar.success.title"),
      message: text("booking.confirmation.calendar.success.body"),
    });
  } catch (error) {
    console.warn("Error creating calendar event:", error);
    tellGeneralFailure(error);
  }
}

function showPermissionAlert(): void {
  systemAlert.show({
    title: text("common.permissions.errors.calendar_denied.title"),
    message: text("common.permissions.errors.calendar_denied.body"),
    buttons: [
      { label: text("common.button.label.cancel") },
      {
        label: text("common.permissions.errors.buttons.go_to_settings"),
        onPress: () => void linking.openSettings(),
      },
    ],
  });
}

export const useAddCalendarEvent = () => ({ onCreateEvent });
