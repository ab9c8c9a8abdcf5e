/** The codes that the checkout accepts. */
export interface PromotionCode {
  type: "promo_code" | "ambassador_code" | "gift_card_code";
  /** A share of the price ... */
  percentage?: number;
  /** ... or a fixed value. */
  euroCents?: number;
}

const CODES: Record<string, PromotionCode> = {
  DAY10: { type: "promo_code", percentage: 10 },
  WELCOME5: { type: "promo_code", euroCents: 500 },
  FRIEND15: { type: "ambassador_code", percentage: 15 },
  GIFT20: { type: "gift_card_code", euroCents: 2000 },
  GIFT500: { type: "gift_card_code", euroCents: 50_000 },
};

export function promotionCode(code: string): PromotionCode | undefined {
  const wanted = code.trim().toUpperCase();
  return Object.hasOwn(CODES, wanted) ? CODES[wanted] : undefined;
}
