import type { OfferChoice } from "../bookings/offerChoice";

/** The offer that a new order is for. */
export type OrderedOffer = OfferChoice & {
  ratePlanUuid: string;
  ratePlanPolicyUuid: string;
  /** Through which of the brand's channels the order comes. */
  origin: number;
};
