import { useDeferredValue } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelDTO } from "@/api/schemas/hotel";
import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { PriceDisplay } from "@/services/offers/offerPrice";

import { findChosenSlot, type ChosenOffers } from "./chosenOffers";
import { groupByTimeslot } from "./groupByTimeslot";
import { NoOffer } from "./NoOffer";
import { TimeslotOffers, type OfferActions } from "./TimeslotOffers";

interface RoomOffersProps extends OfferActions {
  offers: ListHotelRatePlansOutput;
  hotel: HotelDTO;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  display: PriceDisplay;
  areOutdated: boolean;
  onChangeDate: (date: string) => void;
  chosen?: ChosenOffers;
}

/** Rooms and experiences by time slot, or what to do where there are none. */
export function RoomOffers({
  offers,
  hotel,
  checkinDate,
  display,
  areOutdated,
  onChangeDate,
  chosen,
  ...actions
}: RoomOffersProps) {
  const { formatMessage } = useIntl();
  const slots = groupByTimeslot(offers.offerAvailabilities);
  // What doesn't fit the screen is drawn a moment later, so that the page answers a finger meanwhile.
  const areAllDrawn = useDeferredValue(true, false);
  const chosenIndex = chosen ? findChosenSlot(slots, chosen) : -1;
  const drawnAtOnce = Math.max(1, chosenIndex + 1);
  return (
    <View style={styles.rooms}>
      {!!offers.offersLumivale && (
        <DSText typo="title1" role="heading" style={styles.title}>
          {formatMessage({ id: "hotel.lumivaleExperience.functionalOffer.title" })}
        </DSText>
      )}
      {slots.slice(0, areAllDrawn ? undefined : drawnAtOnce).map(({ timeslot, ratePlans }, index) => (
        <View
          key={timeslot}
          collapsable={false}
          ref={index === chosenIndex && !chosen?.experience ? chosen?.view : undefined}
        >
          <TimeslotOffers
            ratePlans={ratePlans}
            display={display}
            areOutdated={areOutdated}
            chosen={chosen}
            {...actions}
          />
        </View>
      ))}
      {slots.length === 0 && (
        <NoOffer
          nextAvailabilities={offers.nextAvailabilities}
          hotel={hotel}
          checkinDate={checkinDate}
          onChangeDate={onChangeDate}
          style={styles.noOffer}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rooms: { gap: 30 },
  title: { paddingHorizontal: 20 },
  noOffer: { marginHorizontal: 20, marginBottom: 32 },
});
