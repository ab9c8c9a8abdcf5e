import { ParentOfferType } from "@/api/schemas/enums";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { showOfferGone } from "@/services/tunnel/showBookingRefusal";

import { useHotelStore } from "../store/HotelStoreProvider";
import { HotelOfferModal, type OfferDetailsProps } from "./details/HotelOfferModal";
import type { Reserve } from "./useReservation";

interface OfferSheetProps extends Omit<OfferDetailsProps, "openCalendar" | "onChooseDate" | "onReserve"> {
  /** What can't be loaded can't be shown either, and the page says so. */
  areLoaded: boolean;
  reserve: Reserve;
}

/** Details are gone by then, and the checkout comes in over the page. */
const DETAILS_SLIDE_MS = 500;

/** The details of the page's pending offer, while they are open. */
export function OfferSheet({ areLoaded, reserve, ...details }: OfferSheetProps) {
  const isOpen = useHotelStore((state) => state.areDetailsOpen);
  const showDetails = useHotelStore((state) => state.showDetails);
  const showCalendar = useHotelStore((state) => state.showCalendar);
  const chooseDate = useHotelStore((state) => state.showExperienceCalendar);
  const { ratePlan, parentOfferType } = useHotelStore((state) => state.pendingOffer) ?? {};
  const close = () => showDetails(false);

  function leaveGoneOffer() {
    close();
    if (areLoaded) showOfferGone();
  }

  function reserveOffer(policy: RatePlanPolicyDTO) {
    if (!ratePlan) return;
    close();
    void reserve({
      ratePlan,
      policy,
      parentOfferType: parentOfferType ?? ParentOfferType.ZELMOR,
      delay: DETAILS_SLIDE_MS,
    });
  }

  return (
    <HotelOfferModal
      {...details}
      isVisible={isOpen}
      ratePlan={areLoaded ? ratePlan : undefined}
      parentOfferType={parentOfferType}
      openCalendar={() => showCalendar(true)}
      onChooseDate={chooseDate}
      onReserve={reserveOffer}
      onClose={close}
      onGone={leaveGoneOffer}
    />
  );
}
