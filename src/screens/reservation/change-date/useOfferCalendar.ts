import { useEffect, useEffectEvent } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { failsSoon, useHotelAvailabilities } from "@/queries";
import { isBookable } from "@/services/offers/isBookable";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import type { PricedDay } from "./priceDifference";

/**
 * The days to which a booking can be moved, with their prices; undefined until they are known. They are asked for each
 * time that `isWanted` begins, since days sell out; meanwhile the ones known before stay.
 */
export function useOfferCalendar(
  { hotel, offer, checkinDate }: TunnelBookingDTO,
  isWanted: boolean,
  /** There is nothing to choose from, and the guest has been told. */
  onFailure: () => void,
): ReadonlyMap<string, PricedDay> | undefined {
  const { data, error } = useHotelAvailabilities(hotel.id, offer.id, undefined, undefined, {
    ...failsSoon,
    enabled: isWanted,
    meta: { errorMessage: "Error while fetching hotel availabilities" },
  });

  const tellFailure = useEffectEvent((reason: unknown) => {
    if (!isWanted) return;
    tellGeneralFailure(reason);
    if (!data) onFailure();
  });
  useEffect(() => {
    if (error) tellFailure(error);
  }, [error]);

  return (
    data &&
    new Map(
      Object.entries(data).filter((entry): entry is [string, PricedDay] => {
        const [day, availability] = entry;
        return (
          typeof availability === "object" &&
          isBookable(availability?.status) &&
          day !== checkinDate?.slice(0, 10)
        );
      }),
    )
  );
}
