import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import type { PriceDisplay } from "@/services/offers/offerPrice";

/** What the three cards of an offer have in common. */
export interface OfferCardProps {
  ratePlan: RatePlanDTO;
  display: PriceDisplay;
  /** The offers of the page's date are on their way: what is shown is another day's and can't be reserved. */
  isOutdated: boolean;
  onReserve: (policy: RatePlanPolicyDTO) => void;
  /** The policy is the one chosen on the card; an offer may have none. */
  onDetails: (policy: RatePlanPolicyDTO | undefined) => void;
}
