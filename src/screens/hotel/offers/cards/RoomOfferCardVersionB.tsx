import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { RatePlanDTO } from "@/api/schemas/offers";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Gradient } from "@/design-system/display/Gradient";
import { Picture } from "@/design-system/media/Picture";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { getSlidingDuration } from "@/services/search/stayDurations";

import { DSPriceVersionB } from "./DSPriceVersionB";
import { DurationOverrideTag } from "./DurationOverrideTag";
import { IncludesFees } from "./IncludesFees";
import type { OfferCardProps } from "./offerCard";
import { OfferCardFrame } from "./OfferCardFrame";
import { getRoomFacts } from "./offerFacts";
import { OfferIncludedVersionB } from "./OfferIncludedVersionB";
import { OfferTagsRow } from "./OfferTagsRow";
import { PaymentTerms } from "./PaymentTerms";
import { RadioPaymentProviderSelection } from "./RadioPaymentProviderSelection";
import { ReserveButton } from "./ReserveButton";
import { Timeslot } from "./Timeslot";
import { useOffer } from "./useOffer";

const ids = testIds.hotelView.offers.zelmorOffers.timeSlotOffers.roomOffer;

/** The same offer as on `RoomOfferCard`, drawn closer together. An experiment decides between them. */
export const RoomOfferCardVersionB = memo(function RoomOfferCardVersionB({
  ratePlan,
  display,
  isOutdated,
  onReserve,
  onDetails,
}: OfferCardProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const offer = useOffer(ratePlan, display);
  const { policy, price, isExcludingTaxes } = offer;
  const slidingDuration = getSlidingDuration(ratePlan);
  const photo = ratePlan.sortedPhotos?.[0];

  return (
    <OfferCardFrame
      testID={ids.card}
      heading={<Timeslot timeslot={ratePlan.timeslot} />}
      glow={<Gradient variant="generic" />}
    >
      <View style={styles.content}>
        <View style={styles.header}>
          {photo && (
            <View aria-hidden>
              <Picture path={photo} width={640} alt="small-card-hotel-picture" style={styles.thumbnail} />
            </View>
          )}
          <View style={styles.texts}>
            <DSText typo="title4" numberOfLines={2}>
              {ratePlan.name}
            </DSText>
            <OfferTagsRow tags={getTags(ratePlan, intl)} />
            {slidingDuration !== null && <DurationOverrideTag duration={slidingDuration} />}
          </View>
        </View>
        <OfferIncludedVersionB amenitiesAccessIncluded={ratePlan.amenitiesAccessIncluded} />
        <View style={styles.divider} />
        <RadioPaymentProviderSelection offer={offer} display={display} hideTitle />
        <PaymentTerms offer={offer} />
        <View style={styles.divider} />
        {price && (
          <View>
            <DSPriceVersionB
              price={price.price}
              subprice={price.comparativePrice}
              discountPercentage={price.discountPercentage?.toString()}
              displayAsterisk={isExcludingTaxes}
            />
            {price.includesAllTaxes && <IncludesFees />}
          </View>
        )}
        <View style={styles.buttons}>
          <DSButton
            label={formatMessage({ id: "common.offer.details" })}
            variant="outlined"
            isDisabled={isOutdated}
            onPress={() => onDetails(policy)}
            style={styles.details}
          />
          <ReserveButton
            testID={ids.bookedButton}
            offer={offer}
            isOutdated={isOutdated}
            onReserve={onReserve}
            style={styles.reserve}
          />
        </View>
        {isExcludingTaxes && (
          <DSText typo="captionMedium" color="shadowBlack60" style={styles.footnote}>
            {`* ${formatMessage({ id: "common.freeCancellation.offerExcludingTaxesAndFees" })}`}
          </DSText>
        )}
      </View>
    </OfferCardFrame>
  );
});

function getTags(ratePlan: RatePlanDTO, intl: Formatter): string[] {
  const { capacity, childrenCapacity } = ratePlan;
  const guests = { adults: capacity, children: childrenCapacity ?? 0 };
  return [
    ...getRoomFacts(ratePlan, intl),
    ...(capacity ? [intl.formatMessage({ id: "offer.included.guests" }, guests)] : []),
  ];
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  header: { flexDirection: "row", gap: 12 },
  thumbnail: { width: 76, height: 70, borderRadius: radius.xs },
  texts: { flex: 1 },
  divider: { height: 1, backgroundColor: colors.shadowBlack10 },
  buttons: { flexDirection: "row", gap: 12 },
  details: { width: "auto" },
  reserve: { flex: 1 },
  footnote: { textAlign: "center" },
});
