import { listGiftCardDiscount } from "./listGiftCardDiscount";

/** The same request under the name that the banners use. */
export const getGiftCardDiscount = listGiftCardDiscount;
