import { createFormatter } from "@/i18n/formatter";
import { enMessages } from "@/i18n/messages/en";

import { getTaxAmount, getTaxLines } from "./TaxesAndFees";

const vat = { name: "hotel.taxesAndFees.vat", percentage: 20, unit: false };
const resort = { name: "hotel.taxesAndFees.resort_fee", unit: true, hotelFees: true };

const PLAIN = {};
const ALL_TAXES = { isPricesIncludeAllTaxesUs: true, hidesHotelFees: true };
const ALL_LINES = { isPricesIncludeAllTaxesUs: true, hidesHotelFees: false };

test.each([
  ["what comes on top, alone", [vat], [resort], PLAIN, [vat], false],
  ["what is included where nothing comes on top", [], [vat], PLAIN, [vat], true],
  [
    "without the hotel's own fees where prices hold all taxes",
    [resort],
    [vat, resort],
    ALL_TAXES,
    [vat],
    true,
  ],
  ["with them where all lines are wanted", [resort, vat], [], ALL_LINES, [resort, vat], true],
  ["as included what comes on top of other prices", [vat], [], ALL_TAXES, [vat], true],
  ["nothing", [], [], PLAIN, [], false],
])("lists %s", (_, exclusiveTaxes, inclusiveTaxes, display, lines, areIncluded) => {
  expect(getTaxLines({ exclusiveTaxes, inclusiveTaxes, ...display })).toEqual({ lines, areIncluded });
});

test("writes share, price and per whom", () => {
  const english = createFormatter("en-GB", enMessages);
  const price = { amount: 250, subunitDivisor: 100, currency: "EUR" };
  expect(getTaxAmount({ ...vat, percentage: 5.555 }, english)).toBe("5.56%");
  expect(getTaxAmount({ ...resort, price }, english)).toBe("€2.50 - Per person");
});
