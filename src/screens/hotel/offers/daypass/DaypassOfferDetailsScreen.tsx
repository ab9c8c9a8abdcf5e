import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

import { DaypassOfferDetails } from "./DaypassOfferDetails";

/** The day pass that was chosen on the hotel's page. */
export function DaypassOfferDetailsScreen() {
  const offer = useDaypassOfferStore((state) => state.offer);
  return offer && <DaypassOfferDetails {...offer} />;
}
