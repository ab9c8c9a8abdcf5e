import { StyleSheet, View } from "react-native";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { ParentOfferType } from "@/api/schemas/enums";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";
import { useKameleoonFeatureFlag } from "@/hooks";
import type { PriceDisplay } from "@/services/offers/offerPrice";

import { LumivaleOfferCard } from "./cards/LumivaleOfferCard";
import { RoomOfferCard } from "./cards/RoomOfferCard";
import { RoomOfferCardVersionB } from "./cards/RoomOfferCardVersionB";
import { isExperience, isLumivale, type ChosenOffers } from "./chosenOffers";

/** What a guest can do with an offer, from its card or its details. */
export interface OfferActions {
  onReserve: (ratePlan: RatePlanDTO, policy: RatePlanPolicyDTO, parentOfferType: ParentOfferType) => void;
  onOfferDetails: (
    ratePlan: RatePlanDTO,
    parentOfferType: ParentOfferType,
    paymentType: PaymentType | undefined,
  ) => void;
  onChangeDateForUnavailableLumivale: (ratePlan: RatePlanDTO) => void;
}

interface TimeslotOffersProps extends OfferActions {
  ratePlans: RatePlanDTO[];
  display: PriceDisplay;
  /** They belong to another date than the page's, whose offers are still loading. */
  areOutdated: boolean;
  chosen?: ChosenOffers;
}

/** The offers of one time slot, each on the card that suits it. */
export function TimeslotOffers({
  ratePlans,
  display,
  areOutdated,
  chosen,
  onReserve,
  onOfferDetails,
  onChangeDateForUnavailableLumivale,
}: TimeslotOffersProps) {
  const isVersionB = useKameleoonFeatureFlag(FEATURE_KEYS.OFFER_CARD).value === "on";
  const RoomCard = isVersionB ? RoomOfferCardVersionB : RoomOfferCard;
  return (
    <View style={styles.offers}>
      {ratePlans.map((ratePlan) => {
        const parentOfferType = isLumivale(ratePlan) ? ParentOfferType.LUMIVALE : ParentOfferType.ZELMOR;
        const card = {
          ratePlan,
          display,
          isOutdated: areOutdated,
          onReserve: (policy: RatePlanPolicyDTO) => onReserve(ratePlan, policy, parentOfferType),
          onDetails: (policy: RatePlanPolicyDTO | undefined) =>
            onOfferDetails(ratePlan, parentOfferType, policy?.paymentType),
        };
        return isLumivale(ratePlan) ? (
          <View
            key={ratePlan.id}
            collapsable={false}
            ref={isExperience(ratePlan, chosen?.experience) ? chosen?.view : undefined}
          >
            <LumivaleOfferCard {...card} onChangeDate={() => onChangeDateForUnavailableLumivale(ratePlan)} />
          </View>
        ) : (
          <RoomCard key={ratePlan.id} {...card} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  offers: { gap: 30 },
});
