import { path, loadRecord, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  /** null removes the code that was applied. */
  data: { promoCode: string | null };
}

export const applyPromotionCodeRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/order/${bookingUuid}/promotion-code`,
  data,
});

export const applyPromotionCode = (input: Input) =>
  loadRecord<TunnelBookingDTO>(applyPromotionCodeRequest(input), ["bookingUuid"]);
