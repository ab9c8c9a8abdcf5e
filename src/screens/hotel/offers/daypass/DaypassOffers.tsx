import { StyleSheet, View } from "react-native";

import type { RatePlanDTO } from "@/api/schemas/offers";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";
import { getDaypassPrice, type PriceDisplay } from "@/services/offers/offerPrice";

import { OffersSectionHeader } from "../OffersSectionHeader";
import { getDaypassCaption } from "./daypassCaption";
import { DaypassOfferCard } from "./DaypassOfferCard";

interface DaypassOffersProps {
  offers: readonly RatePlanDTO[];
  display: PriceDisplay;
  showSeparator?: boolean;
  /** They belong to another date than the page's. */
  areOutdated?: boolean;
  onSelectOffer?: (ratePlan: RatePlanDTO) => void;
}

const ids = testIds.hotelView.offers.daypassOffers;

/** The day passes of a hotel, the cheapest first. */
export function DaypassOffers({
  offers,
  display,
  showSeparator = false,
  areOutdated = false,
  onSelectOffer,
}: DaypassOffersProps) {
  const intl = useIntl();
  const priceOf = (offer: RatePlanDTO) => getDaypassPrice(offer, display)?.price.amount ?? 0;
  const sorted = [...offers].sort((one, other) => priceOf(one) - priceOf(other));
  if (sorted.length === 0) return null;
  return (
    <View testID={ids.section} style={[styles.section, showSeparator && styles.afterRooms]}>
      <OffersSectionHeader
        testID={ids.header}
        icon={<DSIcon name="outdoor-pool" size={20} />}
        title={intl.formatMessage({ id: "hotel.offer-type.day-pass" })}
        caption={getDaypassCaption(sorted, intl)}
        showSeparator={showSeparator}
      />
      {sorted.map((ratePlan) => (
        <DaypassOfferCard
          key={ratePlan.id}
          ratePlan={ratePlan}
          price={getDaypassPrice(ratePlan, display)}
          isOutdated={areOutdated}
          onSelect={onSelectOffer && (() => onSelectOffer(ratePlan))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 18, gap: 24 },
  afterRooms: { marginTop: 32 },
});
