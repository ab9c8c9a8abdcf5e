import { createFormatter } from "@/i18n/formatter";
import { enMessages } from "@/i18n/messages/en";
import { frMessages } from "@/i18n/messages/fr";

import { getCancellationLine } from "./cancellationLine";

const english = createFormatter("en-GB", enMessages);
const french = createFormatter("fr", frMessages);

/** `fees`: what the brand collects and keeps. */
function book(type: string, { limitDates = ["2026-06-14T14:00:00+00:00"], fees = 0 } = {}) {
  const collector = fees > 0 ? "zelmor" : "none";
  return {
    cancellationPolicy: { type, limitDates },
    paymentPolicy: { paymentType: "online" },
    offer: { ratePlanPolicies: [{ paymentType: "online", bookingFeesCollection: collector }] },
    breakdown: { bookingFees: { customerPrice: { amount: fees, subunitDivisor: 100, currency: "EUR" } } },
  } as unknown as Parameters<typeof getCancellationLine>[0];
}

test.each([
  [book("free-cancellation"), english, "Free cancellation"],
  [book("free-cancellation", { fees: 900 }), english, "Free cancellation (excluding pre-payment)"],
  [book("flex-cancellation"), english, "Free cancellation until 14 June at 2 pm"],
  [book("flex-cancellation"), french, "Annulation gratuite jusqu'au 14 juin à 14h"],
  [
    book("flex-cancellation", { fees: 900 }),
    english,
    "Free cancellation until 14 June at 2 pm (excl. prepayment)",
  ],
  [book("flex-cancellation", { limitDates: [] }), english, undefined],
  [book("none"), english, "Non refundable"],
])("a booking says how it is cancelled (%#)", (booking, intl, text) => {
  expect(getCancellationLine(booking, intl)?.text.replace(/\s/g, " ")).toBe(text);
});
