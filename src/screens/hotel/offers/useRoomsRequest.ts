import { useEffect, useEffectEvent } from "react";

import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

/** The checkout's notice on day passes sends guests back who would rather have a room. */
export function useRoomsRequest(showRooms: () => void): void {
  const isRequested = useDaypassOfferStore((state) => state.hasRequestedDayroomOffers);
  const answer = useEffectEvent(() => {
    if (!isRequested) return;
    showRooms();
    useDaypassOfferStore.getState().clearDayroomOffersRequest();
  });
  useEffect(() => answer(), [isRequested]);
}
