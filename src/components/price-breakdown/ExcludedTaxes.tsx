import type { BreakdownTaxLine } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { formatAmountWithCurrency, getPriceAsNumber } from "@/i18n/money";

import { TaxLine } from "./TaxLine";

/** What the guest pays to the hotel on top of the total. */
export function ExcludedTaxes({ taxes }: { taxes: readonly BreakdownTaxLine[] }) {
  const intl = useIntl();
  return (
    <>
      <DSText typo="body3_bold">{getExcludedTaxesHeading(taxes, intl)}</DSText>
      <DSText typo="body4_neutral" color="shadowBlack60">
        {intl.formatMessage({ id: "tunnel.summary.notice.payment.other.taxes" })}
      </DSText>
      {taxes.map((tax, index) => (
        <TaxLine key={index} tax={tax} />
      ))}
    </>
  );
}

/** Their sum, unless one is due for each person: nobody knows here how many will come. */
export function getExcludedTaxesHeading(
  taxes: readonly BreakdownTaxLine[],
  { formatMessage }: Formatter,
): string {
  if (taxes.some(({ unit }) => unit)) {
    return formatMessage({ id: "hotel.taxesAndFees.additional_tax_or_fee" });
  }
  const sum = taxes.reduce((total, { price }) => total + (getPriceAsNumber(price?.customerPrice) ?? 0), 0);
  const { currency = "", subunitDivisor = 1 } =
    taxes.find(({ price }) => price?.customerPrice)?.price.customerPrice ?? {};
  const formattedPrice = formatAmountWithCurrency(sum, currency, subunitDivisor);
  return formatMessage({ id: "tunnel.breakdown-taxes-and-fees-excluded" }, { formattedPrice });
}
