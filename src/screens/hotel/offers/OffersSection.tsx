import type { HotelDTO } from "@/api/schemas/hotel";

export interface OffersSectionProps {
  hotel: HotelDTO;
  /** The page's one date, "yyyy-MM-dd". */
  checkinDate: string;
  onChangeDate: (date: string) => void;
  /** An offer turned out to be gone in the checkout or on the day-pass screen. */
  shouldReloadOffers: boolean;
  /** Called once the reload has begun. */
  resetShouldReloadOffers: () => void;
  /** With the height of a time slot's block, for the page to scroll to the slot chosen on a card. */
  onTimeslotLayout: (height: number) => void;
}

/** What the hotel sells on the page's date. */
export function OffersSection(_: OffersSectionProps) {
  return null;
}
