import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { openModal } from "@/design-system/modals/modalStack";
import { describeBookingFailure } from "@/errors/describeFailure";
import { intlShape } from "@/i18n/intl";
import { mayBeDone } from "@/queries/readAfterFailure";

import { rememberGuest } from "../auth/session";
import { alertFailure } from "../tellGeneralFailure";
import { isOutdated, isUnclear } from "./changeBooking";
import { getStayBounds } from "./stayHours";

interface FailedChange {
  booking: TunnelBookingDTO;
  /** The same change once more, with the error as the earlier one. */
  checkAgain: () => void;
  title?: "reservation.unclear.changed" | "reservation.unclear.cancelled";
  /** What the guest hadn't agreed to, where that is why it wasn't sent again. */
  news?: string;
}

/** Tells why a change of a booking wasn't made or, where nobody can tell whether it was, how to find out. */
export function tellFailedChange(
  error: unknown,
  { booking, checkAgain, title = "reservation.unclear.changed", news }: FailedChange,
): void {
  if (isUnclear(error)) return askToCheckAgain({ booking, checkAgain, title });
  if (isOutdated(error)) return tellUnchanged(booking, news);
  // The booking was read since, so that a lost line is back.
  const unchanged = "reservation.unchanged";
  const own = { offline: unchanged, server: unchanged, refused: unchanged };
  const failure = describeBookingFailure(error, mayBeDone(error) ? own : {});
  alertFailure({ ...failure, subtitle: failure.text === undefined ? undefined : nameStay(booking) });
}

/** What the guest asked for wasn't sent. */
export function tellUnchanged(booking: TunnelBookingDTO, news?: string): void {
  const title = intlShape.formatMessage({ id: "reservation.unchanged" });
  alertFailure({ title, subtitle: nameStay(booking), text: news });
}

function askToCheckAgain({ booking, checkAgain, title }: Required<Omit<FailedChange, "news">>): void {
  const { formatMessage } = intlShape;
  const isSameGuest = rememberGuest();
  openModal("DSModal", {
    title: formatMessage({ id: title }),
    subtitle: nameStay(booking),
    body: formatMessage({ id: "reservation.unclear.text" }),
    hideCloseIcon: true,
    buttons: [
      {
        label: formatMessage({ id: "tunnel.confirmation.unclear.check" }),
        // The alert stays when its guest signs out.
        onPress: () => isSameGuest() && checkAgain(),
      },
      { label: formatMessage({ id: "common.close" }) },
    ],
  });
}

/** Which booking is meant: the guest may be elsewhere by then, and two alerts that read the same would be one. */
function nameStay(booking: TunnelBookingDTO): string {
  const { bookingReference: ref, hotel } = booking;
  const { day } = getStayBounds(booking).start;
  const lines = [
    hotel?.name,
    day && intlShape.formatDate(day, { day: "2-digit", month: "long", year: "numeric", timeZone: "UTC" }),
    ref && intlShape.formatMessage({ id: "account.booking.bookingReference" }, { ref }),
  ];
  return lines.filter(Boolean).join("\n");
}
