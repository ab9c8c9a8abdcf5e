import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { createFormatter } from "@/i18n/formatter";
import { enMessages } from "@/i18n/messages/en";
import { frMessages } from "@/i18n/messages/fr";
import { trMessages } from "@/i18n/messages/tr";
import { zhHKMessages } from "@/i18n/messages/zh-HK";

import { getCancellationLine, withoutPassedDeadline } from "./cancellationLine";

const english = createFormatter("en-GB", enMessages);
const french = createFormatter("fr", frMessages);
const turkish = createFormatter("tr", trMessages);
const chinese = createFormatter("zh-HK", zhHKMessages);

interface Terms {
  limitDates?: string[];
  /** What the brand collects and keeps. */
  fees?: number;
  paymentType?: string;
}

function book(
  type: string,
  { limitDates = ["2026-06-14T14:00:00+00:00"], fees, paymentType = "at-the-hotel" }: Terms = {},
) {
  return {
    bookingPolicy: { bookingFeesCollection: fees === undefined ? "none" : "zelmor" },
    cancellationPolicy: { type, limitDates },
    paymentPolicy: { paymentType },
    breakdown: {
      bookingFees: { customerPrice: { amount: fees ?? 0, subunitDivisor: 100, currency: "EUR" } },
    },
  } as unknown as TunnelBookingDTO;
}

test.each([
  [book("free-cancellation"), english, "Free cancellation"],
  [book("free-cancellation", { fees: 900 }), english, "Free cancellation (excluding pre-payment)"],
  [book("free-cancellation", { fees: 0 }), english, "Free cancellation"],
  [
    book("free-cancellation", { fees: 900, paymentType: "online" }),
    english,
    "Free cancellation (Excluding booking fees)",
  ],
  [
    book("free-cancellation", { fees: 900, paymentType: "credit-card-tokenization" }),
    english,
    "Free cancellation (excluding pre-payment)",
  ],
  [book("flex-cancellation"), english, "Free cancellation until 14 June at 2 pm"],
  [book("flex-cancellation"), french, "Annulation gratuite jusqu'au 14 juin à 14h"],
  [
    book("flex-cancellation", { fees: 900 }),
    english,
    "Free cancellation until 14 June at 2 pm (excl. prepayment)",
  ],
  [
    book("flex-cancellation", { fees: 900, paymentType: "online" }),
    english,
    "Free cancellation until 14 June at 2 pm (Excluding booking fees)",
  ],
  [
    book("flex-cancellation", { limitDates: ["2026-06-14T12:00:00+00:00"] }),
    english,
    "Free cancellation until 14 June at 12 pm",
  ],
  [
    book("flex-cancellation", { limitDates: ["2026-06-14T12:00:00+00:00"] }),
    turkish,
    "Ücretsiz iptal için son tarih: 14 Haziran 12:00",
  ],
  [
    book("flex-cancellation", { limitDates: ["2026-06-14T00:00:00+00:00"] }),
    chinese,
    "6月14日 0時前可免費取消",
  ],
  [book("flex-cancellation", { limitDates: [] }), english, undefined],
  [book("none"), english, "Non refundable"],
])("a booking says how it is cancelled (%#)", (booking, intl, text) => {
  expect(getCancellationLine(booking, intl)?.text.replace(/\s/g, " ")).toBe(text);
});

test.each([
  ["breakdown", "Free cancellation until 14 June at 2 pm"],
  ["bookingPolicy", "Free cancellation until 14 June at 2 pm"],
  ["paymentPolicy", "Free cancellation until 14 June at 2 pm"],
  ["cancellationPolicy", undefined],
])("a record without its %s says of the cancellation: %s", (gap, text) => {
  const booking = { ...book("flex-cancellation"), [gap]: null };
  const line = getCancellationLine(booking, english, "2026-06-14T13:59");
  expect(line?.text.replace(/\s/g, " ")).toBe(text);
});

test("a booking says in red when its free cancellation has ended", () => {
  const lineAt = (clock: string) => getCancellationLine(book("flex-cancellation"), english, clock);
  expect(lineAt("2026-06-14T13:59")?.color).toBe("smartBlue120");
  expect(lineAt("2026-06-14T14:00")).toEqual({ text: "Free cancellation has ended", color: "watermelon" });
});

test.each([
  ["flex-cancellation", "2026-06-14T13:59", "Free cancellation until 14 June at 2 pm"],
  ["flex-cancellation", "2026-06-14T14:00", "Non refundable"],
  ["flex-cancellation", undefined, "Free cancellation until 14 June at 2 pm"],
  // The server names the beginning of its slot, which a sliding stay can be booked after.
  ["free-cancellation", "2026-06-14T14:00", "Free cancellation"],
])("the checkout of a booking with %s reads, when the hotel's clock shows %s, %s", (type, clock, text) => {
  const booking = withoutPassedDeadline(book(type), clock);
  expect(getCancellationLine(booking, english)?.text.replace(/\s/g, " ")).toBe(text);
});
