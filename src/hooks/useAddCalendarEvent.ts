import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { intlShape } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { calendar } from "@/platform/calendar";
import { linking } from "@/platform/linking";
import { permissions } from "@/platform/permissions";
import { systemAlert } from "@/platform/system-alert";
import { getGuestKey } from "@/queries/hookOptions";
import { queryClient } from "@/queries/queryClient";
import { hotelQuery } from "@/queries/useHotel";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useTunnelStore } from "@/stores/useTunnelStore";

import { chooseCalendar, toCalendarEvent } from "./calendarEntry";

const text = (id: MessageId) => intlShape.formatMessage({ id });

/** A booking doesn't say where its clocks stand; the record of its hotel does. */
async function findTimeZone({ hotel }: TunnelBookingDTO): Promise<string | undefined> {
  if (!hotel?.slug) return undefined;
  const chosen = useTunnelStore.getState().context?.hotel;
  if (chosen && chosen.slug === hotel.slug) return chosen.timezone;
  try {
    const known = { ...hotelQuery(hotel.slug, getGuestKey()), retry: false };
    return (await queryClient.ensureQueryData(known)).timezone;
  } catch {
    return undefined;
  }
}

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
    await calendar.createEvent(target.id, toCalendarEvent(booking, words, await findTimeZone(booking)));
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
