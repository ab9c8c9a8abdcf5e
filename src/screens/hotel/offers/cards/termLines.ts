import type { PriceDTO } from "@/api/schemas/values";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";
import type { Formatter } from "@/i18n/formatter";
import { getPrice } from "@/i18n/money";
import type { FeeLines } from "@/services/offers/offerPrice";
import type { ReassuranceLine } from "@/services/offers/reassurances";

export interface TermLine {
  icon: IconName;
  color: ColorToken;
  text: string;
}

interface Terms {
  reassurances: ReassuranceLine[];
  feeLines: FeeLines;
}

type FormatMessage = Formatter["formatMessage"];

/** What reassures about an offer's chosen policy, then who gets which part of its price. Experiences word both their way. */
export function getTermLines(
  { reassurances, feeLines }: Terms,
  isLumivale: boolean,
  formatMessage: FormatMessage,
): TermLine[] {
  const reassuring = reassurances.map(({ iconName, color, title, values, keptPart }) => {
    const text = formatMessage({ id: title }, values);
    return {
      icon: iconName,
      color,
      text: keptPart ? `${text}${isLumivale ? "\n" : " "}${formatMessage({ id: keptPart })}` : text,
    };
  });
  return [...reassuring, ...(isLumivale ? lumivaleFees : roomFees)(feeLines, formatMessage)];
}

function roomFees({ atTheHotel, paidOnline, nonRefundable }: FeeLines, formatMessage: FormatMessage) {
  const line = (icon: IconName, color: ColorToken, id: string, price: PriceDTO | undefined): TermLine => {
    const text = formatMessage({ id }, { price: getPrice(price, true) });
    // Without an amount the label stands alone.
    return { icon, color, text: text.replace(/\s*[:：]\s*$/, "") };
  };
  return [
    atTheHotel &&
      line(
        "credit-card",
        "smartBlue120",
        "rate-plan-card.label-pay-at-the-hotel-with-price",
        atTheHotel.price,
      ),
    paidOnline &&
      line("credit-card", "shadowBlack", "rate-plan-card.label-additional-fee-paid-online", paidOnline),
    nonRefundable &&
      line("circle-info", "shadowBlack", "rate-plan-card.label-fee-non-refundable", nonRefundable),
  ].filter((found) => found !== undefined);
}

function lumivaleFees({ atTheHotel, paidOnline }: FeeLines, formatMessage: FormatMessage) {
  const line = (color: ColorToken, text: string): TermLine => ({ icon: "payment", color, text });
  const there = formatMessage({ id: "common.no.online.payment" });
  const online = formatMessage({ id: "common.reinsurance.additionalOnlineFee" });
  return [
    atTheHotel && line("smartBlue120", `${there} ${getPrice(atTheHotel.price, true)}`.trim()),
    paidOnline && line("shadowBlack", `${online} : ${getPrice(paidOnline, true)}`),
  ].filter((found) => found !== undefined);
}
