import { load, type RequestDescriptor } from "../operation";
import type { ListGiftCardDiscountOutput } from "../schemas/giftCards";

export const listGiftCardDiscountRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/loyalty/gift-card/discount",
});

export const listGiftCardDiscount = () => load<ListGiftCardDiscountOutput>(listGiftCardDiscountRequest());
