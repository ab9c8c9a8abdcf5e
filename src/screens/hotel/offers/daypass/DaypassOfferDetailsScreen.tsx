import { ToTabs } from "@/screens/ToTabs";
import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

import { DaypassOfferDetails } from "./DaypassOfferDetails";

/** The day pass that was chosen on the hotel's page. */
export function DaypassOfferDetailsScreen() {
  const offer = useDaypassOfferStore((state) => state.offer);
  // Without one the page was reloaded, or opened by its address.
  return offer ? <DaypassOfferDetails {...offer} /> : <ToTabs />;
}
