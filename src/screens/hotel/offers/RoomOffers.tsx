import { useDeferredValue, type RefObject } from "react";
import { StyleSheet, View } from "react-native";

import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { PriceDisplay } from "@/services/offers/offerPrice";

import { groupByTimeslot } from "./groupByTimeslot";
import { NoOffer } from "./NoOffer";
import { TimeslotOffers, type OfferActions } from "./TimeslotOffers";

/** The time slot that the guest chose on a card. */
export interface ChosenTimeslot {
  /** Its place among the hotel's, from 0. */
  index: number;
  /** Receives its block. */
  view: RefObject<View | null>;
}

interface RoomOffersProps extends OfferActions {
  offers: ListHotelRatePlansOutput;
  hotelSlug: string;
  display: PriceDisplay;
  areOutdated: boolean;
  onChangeDate: (date: string) => void;
  chosenTimeslot?: ChosenTimeslot;
}

/** Rooms and experiences by time slot, or what to do where there are none. */
export function RoomOffers({
  offers,
  hotelSlug,
  display,
  areOutdated,
  onChangeDate,
  chosenTimeslot,
  ...actions
}: RoomOffersProps) {
  const { formatMessage } = useIntl();
  const slots = groupByTimeslot(offers.offerAvailabilities);
  // What doesn't fit the screen is drawn a moment later, so that the page answers a finger meanwhile.
  const areAllDrawn = useDeferredValue(true, false);
  const drawnAtOnce = Math.max(1, (chosenTimeslot?.index ?? 0) + 1);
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
          ref={index === chosenTimeslot?.index ? chosenTimeslot.view : undefined}
        >
          <TimeslotOffers ratePlans={ratePlans} display={display} areOutdated={areOutdated} {...actions} />
        </View>
      ))}
      {slots.length === 0 && (
        <NoOffer
          nextAvailabilities={offers.nextAvailabilities}
          hotelSlug={hotelSlug}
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
