import { logHotelPageOfferDetails } from "@/analytics/events/catalogue";
import { ParentOfferType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { PaymentType } from "@/api/schemas/policies";
import { useScoring } from "@/services/scoring/useScoring";

import { useHotelStore } from "../store/HotelStoreProvider";

/** Makes an offer the page's pending one, which it stays when its details close. */
export function useOfferDetails(hotel: HotelDTO) {
  const updatePendingOffer = useHotelStore((state) => state.updatePendingOffer);
  const showDetails = useHotelStore((state) => state.showDetails);
  const showExperienceCalendar = useHotelStore((state) => state.showExperienceCalendar);

  function openDetails(
    ratePlan: RatePlanDTO,
    parentOfferType: ParentOfferType,
    paymentProvider: PaymentType | undefined,
  ) {
    updatePendingOffer({ ratePlan, parentOfferType, paymentProvider });
    showDetails(true);
    logHotelPageOfferDetails();
    const { markScoringActionAsDone } = useScoring.getState();
    if (parentOfferType === ParentOfferType.LUMIVALE) markScoringActionAsDone("hasSeenOfferDetailsLumivale");
    const { amenitiesAccessIncluded, packagedAddons } = ratePlan;
    if (amenitiesAccessIncluded?.length || packagedAddons?.length || hotel.isPoolIncluded) {
      markScoringActionAsDone("hasSeenOfferWithPackage");
    }
  }

  /** For an experience that isn't sold on the page's date. */
  function chooseDateFor(ratePlan: RatePlanDTO) {
    updatePendingOffer({ ratePlan, parentOfferType: ParentOfferType.LUMIVALE, paymentProvider: undefined });
    showExperienceCalendar();
  }

  return { openDetails, chooseDateFor };
}
