import { useShallow } from "zustand/react/shallow";

import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { useKameleoonFeatureFlag } from "@/hooks";
import { isTooLateToCancel } from "@/services/offers/isTooLateToCancel";
import { getFeeLines, getPolicyPrice, type PriceDisplay } from "@/services/offers/offerPrice";
import { FLAG_OF_LISTING, getPoliciesOnSale, getPolicyListing } from "@/services/offers/policyChoice";
import { getReassuranceLines } from "@/services/offers/reassurances";

import { useHotelStore } from "../../store/HotelStoreProvider";
import { useTaxesAndFees } from "../../store/useTaxesAndFees";

const NONE: RatePlanPolicyDTO[] = [];

/**
 * An offer as the guest has it before them: the policies to choose from, the chosen one, and all that follows from it.
 * Cards and details ask here, so that they agree.
 */
export function useOffer(ratePlan: RatePlanDTO, display: PriceDisplay) {
  const countryCode = useHotelStore((state) => state.hotel?.countryCode);
  const chosenUuid = useHotelStore(
    (state) => state.offersPaymentProvider.find(({ offerId }) => offerId === ratePlan.id)?.policyUuid,
  );
  const reservedId = useHotelStore((state) => state.reservation?.offerId);
  const choose = useHotelStore((state) => state.updatePaymentProviderForOffer);

  const policies = ratePlan.policies ?? NONE;
  const listing = getPolicyListing(policies, countryCode, display.isPricesIncludeAllTaxesUs);
  const isFlagOn = useKameleoonFeatureFlag(FLAG_OF_LISTING[listing], policies.length > 0).value === "on";
  // A card is drawn anew when one lapses, not with every minute of the clock.
  const lapsed = useHotelStore(
    useShallow(({ clock, offers }) => {
      const stay = { day: offers?.checkinDate, timeslot: ratePlan.timeslot };
      return policies.filter((policy) => isTooLateToCancel(policy, stay, clock));
    }),
  );
  const sale = getPoliciesOnSale({ policies, lapsed, listing, isFlagOn, chosenUuid });
  const { listed, chosen: policy, hasChoice } = sale;
  const { areOnTop } = useTaxesAndFees();
  const price = getPolicyPrice(policy, display);
  return {
    listed,
    hasChoice,
    policy,
    price,
    /** The hotel takes taxes on top of the price. */
    isExcludingTaxes: areOnTop && !price?.includesAllTaxes,
    feeLines: getFeeLines(ratePlan, policy, display),
    reassurances: getReassuranceLines(ratePlan, policy),
    /** What the guest has pressed is what gets booked: nothing else can be chosen meanwhile. */
    choosePolicy: (policyUuid: string) => {
      if (reservedId === undefined) choose({ offerId: ratePlan.id, policyUuid });
    },
    isBeingReserved: reservedId === ratePlan.id,
    isAnotherReserved: reservedId !== undefined && reservedId !== ratePlan.id,
  };
}

export type Offer = ReturnType<typeof useOffer>;
