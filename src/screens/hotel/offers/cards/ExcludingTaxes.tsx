import { DSText } from "@/design-system/text/DSText";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";

/** What the asterisk beside the price means. */
export function ExcludingTaxes({ isAtStart = false }: { isAtStart?: boolean }) {
  const { formatMessage, locale } = useIntl();
  const text = formatMessage({ id: "common.freeCancellation.offerExcludingTaxesAndFees" });
  return (
    <DSText typo="body4_neutral" color="shadowBlack60" style={{ textAlign: isAtStart ? "auto" : "center" }}>
      {`* ${toCapitals(text, locale)}`}
    </DSText>
  );
}
