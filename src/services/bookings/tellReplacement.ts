import { router } from "expo-router";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { openModal } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";
import { useAuthStore } from "@/stores/useAuthStore";

/**
 * Tells that another booking stands in the place of this one, and where to find it: nothing names it, but it is in the
 * guest's list and, for those without an account, in an e-mail.
 */
export function tellReplacement(
  { customer }: Pick<TunnelBookingDTO, "customer">,
  title: "reservation.replaced.title" | "reservation.moved.title",
): void {
  const { formatMessage } = intlShape;
  const { isLoggedIn } = useAuthStore.getState();
  const email = customer?.email;
  const inEmail = email ? formatMessage({ id: "reservation.replaced.in_email" }, { email }) : undefined;
  openModal("DSModal", {
    title: formatMessage({ id: title }),
    body: isLoggedIn ? formatMessage({ id: "reservation.replaced.in_list" }) : inEmail,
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
