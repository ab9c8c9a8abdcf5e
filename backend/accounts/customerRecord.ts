import type { CustomerDataLayer } from "@/api/schemas/users";

import type { OrderCounts } from "../orders/orders";
import type { Account } from "./accounts";
import { hasCase } from "./addressCases";
import { nationalForm } from "./phoneNumber";

/** The customer as sign-in, profile, registration and update answer with it. */
export function customerRecord(account: Account, counts: OrderCounts) {
  return {
    id: account.id,
    email: account.email,
    firstName: account.firstName,
    lastName: account.lastName,
    newsletterSubscription: { email: account.email, subscribedToNewsletter: account.isSubscribed },
    customerReservationStats: {
      reservationCount: counts.all,
      confirmedReservationCount: counts.confirmed,
      consumedReservationCount: counts.consumed,
      cancelledReservationCount: counts.cancelled,
      notShownReservationCount: counts.notShown,
      customerLifeTimeValue: counts.consumed * 80,
    },
    accountId: account.accountId,
    countryCode: account.phone.countryCode,
    phoneNumber: nationalForm(account.phone),
    internationalPhoneNumberE164Format: account.phone.e164,
    languageCode: account.languageCode,
    registered: account.password !== undefined,
    favoriteHotelsIds: account.favouriteHotelIds,
    registeredAt: account.registeredAt?.toISOString() ?? null,
  };
}

export function signInRecord(account: Account, counts: OrderCounts) {
  return { ...customerRecord(account, counts), displayNoShowReminder: hasCase(account.email, "noshow") };
}

export function dataLayerRecord(account: Account, counts: OrderCounts): CustomerDataLayer {
  return {
    user_type: "customer",
    customer_type: counts.consumed > 0 ? "repeat" : "new",
    bookingCount: counts.all,
    bookingConfirmedCount: counts.confirmed,
    bookingConsumedCount: counts.consumed,
    bookingCancelledCount: counts.cancelled,
    bookingNotShownCount: counts.notShown,
    favoriteHotelsCount: account.favouriteHotelIds.length,
    comingReservationsCount: counts.ahead,
  };
}
