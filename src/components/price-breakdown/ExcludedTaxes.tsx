import type { BreakdownTaxLine } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { formatAmountWithCurrency, getPriceAsNumber } from "@/i18n/money";

import { TaxLine } from "./TaxLine";

/** What the guest pays to the hotel on top of the total. */
export function ExcludedTaxes({ taxes }: { taxes: readonly BreakdownTaxLine[] }) {
  const { formatMessage } = useIntl();
  const sum = taxes.reduce((total, { price }) => total + (getPriceAsNumber(price?.customerPrice) ?? 0), 0);
  // Nobody knows here how many persons owe them.
  const isPerPerson = taxes.some(({ unit }) => unit);
  const { currency = "", subunitDivisor = 1 } =
    taxes.find(({ price }) => price?.customerPrice)?.price.customerPrice ?? {};
  const formattedPrice = formatAmountWithCurrency(sum, currency, subunitDivisor);
  return (
    <>
      <DSText typo="body3_bold">
        {isPerPerson
          ? formatMessage({ id: "hotel.taxesAndFees.additional_tax_or_fee" })
          : formatMessage({ id: "tunnel.breakdown-taxes-and-fees-excluded" }, { formattedPrice })}
      </DSText>
      <DSText typo="body4_neutral" color="shadowBlack60">
        {formatMessage({ id: "tunnel.summary.notice.payment.other.taxes" })}
      </DSText>
      {taxes.map((tax, index) => (
        <TaxLine key={index} tax={tax} />
      ))}
    </>
  );
}
