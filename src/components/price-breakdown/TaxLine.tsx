import type { BreakdownTaxLine } from "@/api/schemas/booking";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatServerText } from "@/i18n/serverTexts";

import { BreakdownLine } from "./BreakdownLine";

/** A tax or a fee by its name, and whether it is due for each person. */
export function TaxLine({ tax }: { tax: BreakdownTaxLine }) {
  const intl = useIntl();
  const fallback = intl.formatMessage({ id: "hotel.taxesAndFees.additional_tax_or_fee" });
  return <BreakdownLine label={formatServerText(intl, tax.name, fallback)} value={getTaxAmount(tax, intl)} />;
}

function getTaxAmount({ price, unit }: BreakdownTaxLine, intl: Formatter): string {
  const amount = getPrice(price?.customerPrice);
  return amount && unit ? `${amount} ${intl.formatMessage({ id: "common.per_person" })}` : amount;
}

const FIRST = ["hotel.taxesAndFees.resort_fee", "hotel.taxesAndFees.destination_fee"];
const rankOf = ({ name }: BreakdownTaxLine) => (FIRST.includes(name) ? FIRST.indexOf(name) : FIRST.length);

/** The fees that hotels take for themselves come before taxes. */
export const sortExclusiveTaxes = (taxes: readonly BreakdownTaxLine[]): BreakdownTaxLine[] =>
  [...taxes].sort((first, second) => rankOf(first) - rankOf(second));
