import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { MessageId } from "@/i18n/messages/en";

interface CodeNotice {
  text: MessageId;
  isEmphasised: boolean;
}

type Booked = Pick<TunnelBookingDTO, "promotionCode" | "breakdown" | "paymentPolicy">;

/** What guests should know about codes, taxes and what is left of a gift card. */
export function getCodeNotices({ promotionCode, breakdown, paymentPolicy }: Booked): CodeNotice[] {
  const { taxesAndFees, total } = breakdown;
  const inclusive = taxesAndFees?.inclusive?.length ?? 0;
  const exclusive = taxesAndFees?.exclusive?.length ?? 0;
  const rest = total?.customerPrice?.amount;
  // It says that the rest is paid online.
  const isPaidThere = paymentPolicy?.paymentType === "at-the-hotel";
  const isGiftCard = promotionCode?.type === "gift_card_code" && rest !== undefined;
  const notices: [isShown: boolean, notice: CodeNotice][] = [
    [inclusive + exclusive > 0, { text: "tunnel.payment.giftcard.taxes_and_fees", isEmphasised: false }],
    [isGiftCard && rest <= 0, { text: "tunnel.payment.giftcard.excess_funds", isEmphasised: true }],
    [
      isGiftCard && rest > 0 && inclusive === 0 && !isPaidThere,
      { text: "tunnel.payment.giftcard.missing_funds", isEmphasised: true },
    ],
  ];
  return notices.filter(([isShown]) => isShown).map(([, notice]) => notice);
}
