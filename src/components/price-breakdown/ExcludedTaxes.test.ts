import type { BreakdownTaxLine } from "@/api/schemas/booking";
import { createFormatter } from "@/i18n/formatter";
import { enMessages } from "@/i18n/messages/en";

import { getExcludedTaxesHeading } from "./ExcludedTaxes";

const tax = (amount: number, unit = false): BreakdownTaxLine => ({
  name: "hotel.taxesAndFees.city_tax",
  unit,
  price: { customerPrice: { amount, subunitDivisor: 100, currency: "EUR" }, hotelPrice: null },
});

test.each([
  ["are added up", [tax(250), tax(1000)], "€12.50 additional taxes and fees"],
  ["have no sum where one is due for each person", [tax(250, true), tax(1000)], "Additional taxes or fees"],
])("taxes on top %s", (_, taxes, heading) => {
  expect(getExcludedTaxesHeading(taxes, createFormatter("en-GB", enMessages))).toBe(heading);
});
