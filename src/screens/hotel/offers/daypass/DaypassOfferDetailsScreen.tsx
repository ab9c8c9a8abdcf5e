import { useState } from "react";

import { ToTabs } from "@/screens/ToTabs";
import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

import { DaypassOfferDetails } from "./DaypassOfferDetails";

/** The day pass that was chosen on the hotel's page. Another hotel's, chosen later, opens a screen of its own. */
export function DaypassOfferDetailsScreen() {
  const [offer] = useState(() => useDaypassOfferStore.getState().offer);
  // Without one the page was reloaded, or opened by its address.
  return offer ? <DaypassOfferDetails {...offer} /> : <ToTabs />;
}
