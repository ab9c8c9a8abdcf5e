/** Where the back end starts from: a few customers, and one of them with a past and plans. */

import type { Account, Accounts } from "./accounts/accounts";
import { readPhoneNumber } from "./accounts/phoneNumber";
import { offersOfHotel } from "./hotels";
import { addDays, dayOf } from "./hotels/dates";
import { HOTELS } from "./hotels/seed/hotels";
import { newOrder, type Marking, type OrderedOffer, type Orders } from "./orders/orders";
import { emptyState, type BackendState } from "./state";

/** The password of every seeded account: they exist on this machine only and own nothing. */
export const SEED_PASSWORD = "Daytime2026";

// The words in the addresses have a meaning, see `accounts/addressCases.ts`.
// prettier-ignore
const CUSTOMERS: [email: string, firstName: string, lastName: string, phoneNumber: string][] = [
  ["camille@zelmor.example", "Camille", "Martin", "+33612345678"],
  ["noor@zelmor.example", "Noor", "Haddad", "+33623456789"],
  ["sam.sms@zelmor.example", "Sam", "Okafor", "+447400123456"],
  ["ruth.sms.strict@zelmor.example", "Ruth", "Lindqvist", "+447400654321"],
  ["nadia.noshow@zelmor.example", "Nadia", "Silva", "+351912345678"],
  ["alex.ambassador@zelmor.example", "Alex", "Tan", "+6591234567"],
  ["ben.busy@zelmor.example", "Ben", "Keller", "+4915123456789"],
  ["rita.restricted@zelmor.example", "Rita", "Moreno", "+34612345678"],
];

interface Stay {
  inDays: number;
  city: string;
  family: "rooms" | "lumivale" | "daypasses";
  marking: Marking;
  hasNoTimeslot?: boolean;
}

// prettier-ignore
const STAYS: Stay[] = [
  { inDays: 1, city: "paris", family: "rooms", marking: "confirmed" },
  { inDays: 4, city: "paris", family: "lumivale", marking: "confirmed" },
  { inDays: 8, city: "paris", family: "rooms", marking: "hotel-confirmation-requested" },
  { inDays: 12, city: "london", family: "rooms", marking: "confirmed-awaiting-payment-capture" },
  { inDays: 18, city: "paris", family: "daypasses", marking: "confirmed" },
  { inDays: 22, city: "paris", family: "daypasses", marking: "confirmed", hasNoTimeslot: true },
  { inDays: 25, city: "paris", family: "rooms", marking: "cancelled" },
  { inDays: 33, city: "berlin", family: "rooms", marking: "confirmed" },
  { inDays: -3, city: "paris", family: "rooms", marking: "confirmed" },
  { inDays: -10, city: "paris", family: "daypasses", marking: "confirmed" },
  { inDays: -19, city: "london", family: "lumivale", marking: "confirmed" },
  { inDays: -27, city: "paris", family: "rooms", marking: "cancelled-changed-date" },
  { inDays: -38, city: "paris", family: "rooms", marking: "not-shown" },
  { inDays: -50, city: "madrid", family: "rooms", marking: "refused" },
  { inDays: -64, city: "paris", family: "rooms", marking: "non-chargeable" },
  { inDays: -80, city: "singapore", family: "rooms", marking: "confirmed" },
  { inDays: -95, city: "paris", family: "rooms", marking: "cancelled-reallocation" },
  { inDays: -110, city: "paris", family: "rooms", marking: "automatically-cancelled" },
  { inDays: -125, city: "paris", family: "rooms", marking: "cancelled-non-chargeable" },
  { inDays: -140, city: "paris", family: "rooms", marking: "not-shown-definitive" },
];

export function seededState(now: Date): BackendState {
  const state = emptyState();
  const customers = CUSTOMERS.map((customer) => addCustomer(state.accounts, customer, now));
  const [camille] = customers;
  if (camille) {
    addStays(state.orders, camille, now);
    const inParis = HOTELS.filter(({ city }) => city.key === "paris");
    const soldOut = inParis.filter(({ isClosed }) => isClosed);
    camille.favouriteHotelIds = [...soldOut, ...inParis].slice(0, 12).map(({ id }) => id);
    camille.isSubscribed = true;
  }
  return state;
}

function addCustomer(
  accounts: Accounts,
  [email, firstName, lastName, phone]: (typeof CUSTOMERS)[number],
  now: Date,
): Account {
  const registeredAt = new Date(now.getTime() - 200 * 86_400_000);
  return accounts.register(
    {
      email,
      firstName,
      lastName,
      phone: readPhoneNumber(phone),
      languageCode: "en",
      password: SEED_PASSWORD,
      isSubscribed: false,
    },
    registeredAt,
  );
}

function addStays(
  orders: Orders,
  { accountId, email, firstName, lastName, phone }: Account,
  now: Date,
): void {
  const guest = { accountId, email, firstName, lastName, phoneNumber: phone.e164, isAnonymous: false };
  for (const [index, stay] of STAYS.entries()) {
    const bookedAt = new Date(now.getTime() + (Math.min(stay.inDays, 0) - 5) * 86_400_000);
    const offer = findStay(stay, addDays(dayOf(now), stay.inDays), bookedAt, index);
    if (!offer) continue;
    const order = orders.add(newOrder(offer, guest, bookedAt));
    order.marking = stay.marking;
    order.hasNoTimeslot = stay.hasNoTimeslot ?? false;
    order.hasAcceptedTerms = true;
    order.isPaid = true;
  }
}

/** The first hotel of the city, from a different one each time, that sells such an offer on that day. */
function findStay(
  { city, family }: Stay,
  checkinDate: string,
  bookedAt: Date,
  from: number,
): OrderedOffer | undefined {
  const context = { currency: "EUR", language: "en", now: bookedAt };
  const hotels = HOTELS.filter((hotel) => hotel.city.key === city);
  for (const [index] of hotels.entries()) {
    const hotel = hotels[(index + from * 5) % hotels.length]!;
    const offers = offersOfHotel(hotel, checkinDate, context)[family];
    const offer = offers.find(({ isExhausted }) => !isExhausted);
    const policy = offer?.policies[0];
    if (offer && policy) {
      return { ratePlanId: offer.id, ratePlanPolicyUuid: policy.uuid, checkinDate, quantity: 1, addons: {} };
    }
  }
  return undefined;
}
