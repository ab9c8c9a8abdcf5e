import { logHotelPageOfferDetails } from "@/analytics/events/catalogue";
import { ParentOfferType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { PaymentType } from "@/api/schemas/policies";
import { useDisclosure } from "@/hooks";
import { useScoring } from "@/services/scoring/useScoring";

import { useHotelStore } from "../store/HotelStoreProvider";

/** The offer that the guest looks at closely. It stays the page's pending offer when its details close. */
export function useOfferDetails(hotel: HotelDTO) {
  const { isOpen, open, close } = useDisclosure();
  const pendingOffer = useHotelStore((state) => state.pendingOffer);
  const updatePendingOffer = useHotelStore((state) => state.updatePendingOffer);

  function openDetails(
    ratePlan: RatePlanDTO,
    parentOfferType: ParentOfferType,
    paymentProvider: PaymentType | undefined,
  ) {
    updatePendingOffer({ ratePlan, parentOfferType, paymentProvider });
    open();
    logHotelPageOfferDetails();
    const { markScoringActionAsDone } = useScoring.getState();
    if (parentOfferType === ParentOfferType.LUMIVALE) markScoringActionAsDone("hasSeenOfferDetailsLumivale");
    const { amenitiesAccessIncluded, packagedAddons } = ratePlan;
    if (amenitiesAccessIncluded?.length || packagedAddons?.length || hotel.isPoolIncluded) {
      markScoringActionAsDone("hasSeenOfferWithPackage");
    }
  }

  /** An experience for which the guest wants another date. */
  const keepExperience = (ratePlan: RatePlanDTO) =>
    updatePendingOffer({ ratePlan, parentOfferType: ParentOfferType.LUMIVALE, paymentProvider: undefined });

  return { isOpen, close, pendingOffer, openDetails, keepExperience };
}
