import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { DSPrice } from "@/design-system/display/DSPrice";
import { Gradient } from "@/design-system/display/Gradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getSlidingDuration } from "@/services/search/stayDurations";

import { DurationOverrideTag } from "./DurationOverrideTag";
import { ExcludingTaxes } from "./ExcludingTaxes";
import { GuestCount } from "./GuestCount";
import { IncludesFees } from "./IncludesFees";
import type { OfferCardProps } from "./offerCard";
import { OfferCardFrame } from "./OfferCardFrame";
import { getRoomFacts } from "./offerFacts";
import { OfferIncluded } from "./OfferIncluded";
import { PaymentTerms } from "./PaymentTerms";
import { RadioPaymentProviderSelection } from "./RadioPaymentProviderSelection";
import { ReserveButton } from "./ReserveButton";
import { Timeslot } from "./Timeslot";
import { useOffer } from "./useOffer";

const ids = testIds.hotelView.offers.zelmorOffers.timeSlotOffers.roomOffer;

/** A room for a time slot. */
export const RoomOfferCard = memo(function RoomOfferCard({
  ratePlan,
  display,
  isOutdated,
  onReserve,
  onDetails,
}: OfferCardProps) {
  const offer = useOffer(ratePlan, display);
  const { policy, price, isExcludingTaxes } = offer;
  const slidingDuration = getSlidingDuration(ratePlan);

  return (
    <OfferCardFrame
      testID={ids.card}
      heading={<Timeslot timeslot={ratePlan.timeslot} />}
      glow={<Gradient variant="generic" />}
    >
      <View style={styles.content}>
        <View>
          <DSText typo="title3" numberOfLines={2}>
            {ratePlan.name}
          </DSText>
          <RoomFacts {...ratePlan} />
          {slidingDuration !== null && <DurationOverrideTag duration={slidingDuration} />}
        </View>
        <OfferIncluded amenitiesAccessIncluded={ratePlan.amenitiesAccessIncluded} />
        <DSLink
          label="hotel.offerCard.detail.cta"
          hasChevronRight
          disabled={isOutdated}
          onPress={() => onDetails(policy)}
        />
        <RadioPaymentProviderSelection offer={offer} display={display} />
        <View style={styles.divider} />
        <PaymentTerms offer={offer} />
        {price && (
          <View>
            <DSPrice
              price={price.price}
              subprice={price.comparativePrice}
              discountPercentage={price.discountPercentage?.toString()}
              displayAsterisk={isExcludingTaxes}
            />
            {price.includesAllTaxes && <IncludesFees />}
          </View>
        )}
        <ReserveButton
          testID={ids.bookedButton}
          offer={offer}
          isOutdated={isOutdated}
          onReserve={onReserve}
        />
        {isExcludingTaxes && <ExcludingTaxes />}
      </View>
    </OfferCardFrame>
  );
});

function RoomFacts(room: OfferCardProps["ratePlan"]) {
  const intl = useIntl();
  const guests = [
    { icon: "user", count: room.capacity },
    { icon: "children", count: room.childrenCapacity },
  ] as const;
  const facts = [
    ...getRoomFacts(room, intl).map((fact) => (
      <DSText key={fact} typo="body4_neutral">
        {fact}
      </DSText>
    )),
    ...guests.flatMap(({ icon, count }) =>
      count ? (
        <View key={icon} style={styles.guests}>
          <DSIcon name={icon} size={13} />
          <GuestCount icon={icon} count={count} />
        </View>
      ) : (
        []
      ),
    ),
  ];
  if (facts.length === 0) return null;
  return (
    <View style={styles.facts}>
      {facts.map((fact, index) => (
        <View key={fact.key} style={styles.fact}>
          {fact}
          {index < facts.length - 1 && <View style={styles.dot} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  facts: { flexDirection: "row", flexWrap: "wrap", rowGap: 4, marginTop: 8 },
  fact: { flexDirection: "row", alignItems: "center" },
  guests: { flexDirection: "row", alignItems: "center", gap: 2 },
  dot: { width: 3, height: 3, borderRadius: 2, marginHorizontal: 6, backgroundColor: colors.shadowBlack40 },
  divider: { height: 1, backgroundColor: colors.shadowBlack10 },
});
