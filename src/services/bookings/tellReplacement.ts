import { router } from "expo-router";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { openModal } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";
import { useAuthStore } from "@/stores/useAuthStore";

type Replaced = Pick<TunnelBookingDTO, "customer">;

/**
 * Where the booking is that stands in the place of this one: nothing names it, but it is in the guest's list and, for those
 * without an account, in an e-mail.
 */
export function describeReplacement({ customer }: Replaced, isLoggedIn: boolean): string | undefined {
  const { formatMessage } = intlShape;
  if (isLoggedIn) return formatMessage({ id: "reservation.replaced.in_list" });
  const email = customer?.email;
  return email ? formatMessage({ id: "reservation.replaced.in_email" }, { email }) : undefined;
}

/** Tells that another booking stands in the place of this one, and where to find it. */
export function tellReplacement(
  booking: Replaced,
  title: "reservation.replaced.title" | "reservation.moved.title",
): void {
  const { formatMessage } = intlShape;
  const { isLoggedIn } = useAuthStore.getState();
  openModal("DSModal", {
    title: formatMessage({ id: title }),
    body: describeReplacement(booking, isLoggedIn),
    buttons: [
      isLoggedIn
        ? {
            label: formatMessage({ id: "reservation.replaced.show_list" }),
            onPress: () => router.dismissTo("/(tabs)/reservations"),
          }
        : { label: formatMessage({ id: "common.continue" }) },
    ],
  });
}
