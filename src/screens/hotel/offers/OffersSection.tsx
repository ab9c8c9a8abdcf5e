import type { HotelDTO } from "@/api/schemas/hotel";

export interface OffersSectionProps {
  hotel: HotelDTO;
  /** The page's one date, "yyyy-MM-dd". */
  checkinDate: string;
  onChangeDate: (date: string) => void;
}

/** What the hotel sells on the page's date. */
export function OffersSection(_: OffersSectionProps) {
  return null;
}
