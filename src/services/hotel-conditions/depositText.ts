import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import type { Formatter } from "@/i18n/formatter";
import { getPrice } from "@/i18n/money";
import { formatFirstKnown } from "@/i18n/serverTexts";

type Deposit = Pick<
  HotelSpecificConditionsDTO,
  "depositType" | "depositAmountType" | "depositAmount" | "depositPercentage"
>;

const PREFIX = "hotel.specificCondition.deposit.";

/**
 * What the hotel asks for as a deposit; nothing when it doesn't say. A kind of deposit that the app has no words for,
 * or one whose amount is missing, is told without its amount.
 */
export function getDepositText(deposit: Deposit, intl: Formatter): string | undefined {
  const { depositType, depositAmountType } = deposit;
  if (!depositType) return undefined;
  const id = `${PREFIX}${depositType}`;
  return formatFirstKnown(
    intl,
    [...(depositAmountType ? [`${id}.${depositAmountType}`] : []), id, `${PREFIX}noAmount`],
    sizeOf(deposit, intl),
  );
}

/** Only what is known, so that no sentence is left with a hole. */
function sizeOf({ depositAmountType, depositAmount, depositPercentage }: Deposit, intl: Formatter) {
  if (depositAmountType === "percent") {
    if (!depositPercentage) return {};
    return { percent: intl.formatNumber(depositPercentage * 100, { maximumFractionDigits: 2 }) };
  }
  if (!depositAmount || !("amount" in depositAmount) || !depositAmount.amount) return {};
  return { amount: getPrice(depositAmount) };
}
