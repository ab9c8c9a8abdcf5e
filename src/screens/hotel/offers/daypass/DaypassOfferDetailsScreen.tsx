import { useLocalSearchParams } from "expo-router";
import { useState } from "react";

import { ToTabs } from "@/screens/ToTabs";
import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

import { DaypassOfferDetails } from "./DaypassOfferDetails";

/** The day pass that was chosen on the hotel's page. One that is chosen later opens a screen of its own. */
export function DaypassOfferDetailsScreen() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const [offer] = useState(() => useDaypassOfferStore.getState().offer);
  // Else the page was reloaded, opened by its address, or brought back by a browser after another pass was chosen.
  return offer && offer.ratePlan.id === id ? <DaypassOfferDetails {...offer} /> : <ToTabs />;
}
