import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { CommercialType } from "@/api/schemas/enums";

const DAYPASSES: readonly string[] = [CommercialType.DAYPASS, CommercialType.DAY_ACCESS];

/** No room belongs to it. */
export const isDaypassBooking = ({ offer }: Pick<TunnelBookingDTO, "offer">): boolean =>
  DAYPASSES.includes(offer.commercialType);
