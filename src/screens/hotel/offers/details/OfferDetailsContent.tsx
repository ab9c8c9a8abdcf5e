import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import { TaxesAndFees } from "@/components/TaxesAndFees";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { formatServerText } from "@/i18n/serverTexts";
import { getSlidingDuration } from "@/services/search/stayDurations";

import { HotelEquipments } from "../../sections/equipments/HotelEquipments";
import { useTaxesAndFees } from "../../store/useTaxesAndFees";
import { DurationOverrideTag } from "../cards/DurationOverrideTag";
import { GuestCount } from "../cards/GuestCount";
import { isPoolIncluded, OfferIncluded } from "../cards/OfferIncluded";
import { Timeslot } from "../cards/Timeslot";
import { DetailsSection } from "./DetailsSection";
import { OfferAddons } from "./OfferAddons";
import { SpecialConditions } from "./SpecialConditions";

interface OfferDetailsContentProps {
  ratePlan: RatePlanDTO;
  hotel: HotelDTO;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  /** Its price holds them. */
  areAllTaxesIncluded: boolean;
}

/** All that is to be said of a room. */
export function OfferDetailsContent({
  ratePlan,
  hotel,
  checkinDate,
  areAllTaxesIncluded,
}: OfferDetailsContentProps) {
  const { formatMessage } = useIntl();
  const { storeTaxesAndFees, hasAnyTypeOfTaxesAndFees } = useTaxesAndFees();
  const { amenitiesAccessIncluded } = ratePlan;
  const equipments = ratePlan.equipments ?? [];
  const addons = ratePlan.addons ?? [];
  return (
    <>
      <Head {...ratePlan} />
      {isPoolIncluded(amenitiesAccessIncluded) && (
        <DetailsSection title={formatMessage({ id: "account.booking.addons.included.in.offer" })}>
          <OfferIncluded amenitiesAccessIncluded={amenitiesAccessIncluded} isOfferSlider />
        </DetailsSection>
      )}
      {equipments.length > 0 && (
        <DetailsSection title={formatMessage({ id: "hotel.offerDetail.equipment.title" })}>
          <HotelEquipments
            equipments={equipments}
            displayedElements={equipments.length}
            displayTitle={false}
            withHorizontalPadding={false}
            hasIconsList
            hasAssetRoomIconsList
          />
        </DetailsSection>
      )}
      {addons.length > 0 && (
        <DetailsSection title={formatMessage({ id: "common.addons" })}>
          <OfferAddons addons={addons} />
        </DetailsSection>
      )}
      <SpecialConditions hotel={hotel} checkinDate={checkinDate} hasLine={addons.length === 0} />
      {hasAnyTypeOfTaxesAndFees && storeTaxesAndFees && (
        <DetailsSection title={formatMessage({ id: "hotel.offerDetails.taxesAndFees.title" })}>
          <TaxesAndFees
            exclusiveTaxes={storeTaxesAndFees.exclusiveTaxesAndFees}
            inclusiveTaxes={storeTaxesAndFees.inclusiveTaxesAndFees}
            isPricesIncludeAllTaxesUs={areAllTaxesIncluded}
          />
        </DetailsSection>
      )}
    </>
  );
}

function Head(ratePlan: RatePlanDTO) {
  const intl = useIntl();
  const { capacity, childrenCapacity, isSmokingAllowed } = ratePlan;
  const surface = formatServerText(intl, ratePlan.surface);
  const bedding = formatServerText(intl, ratePlan.bedding);
  const view = formatServerText(intl, ratePlan.view);
  const slidingDuration = getSlidingDuration(ratePlan);
  const text = (content: string) => <DSText typo="body3_neutral">{content}</DSText>;
  const withIcon = (name: IconName, content: ReactNode) => (
    <View style={styles.fact}>
      <DSIcon name={name} size={13} />
      {content}
    </View>
  );
  return (
    <View style={styles.head}>
      <Timeslot timeslot={ratePlan.timeslot} />
      <DSText typo="title1" role="heading">
        {ratePlan.name}
      </DSText>
      <Facts facts={[surface && text(surface), bedding && text(bedding)]} />
      <Facts
        facts={[
          capacity && withIcon("user", <GuestCount icon="user" count={capacity} typo="body3_neutral" />),
          childrenCapacity &&
            withIcon(
              "children",
              <GuestCount icon="children" count={childrenCapacity} typo="body3_neutral" />,
            ),
          typeof isSmokingAllowed === "boolean" && <SmokingRule isAllowed={isSmokingAllowed} />,
          view && withIcon("eye", text(view)),
        ]}
      />
      {slidingDuration !== null && <DurationOverrideTag duration={slidingDuration} />}
    </View>
  );
}

/** A picture alone, which only eyes can read. */
function SmokingRule({ isAllowed }: { isAllowed: boolean }) {
  const { formatMessage } = useIntl();
  const id = isAllowed ? "hotel.offerDetail.smoking" : "hotel.offerDetail.non-smoking";
  return (
    <View accessible role="img" aria-label={formatMessage({ id })}>
      <DSIcon
        name={isAllowed ? "hotel-amenities-smoking-area" : "hotel-amenities-no-smoking-area"}
        size={16}
      />
    </View>
  );
}

/** Those that are known, with a short line between them. */
function Facts({ facts }: { facts: ReactNode[] }) {
  const known = facts.filter(Boolean);
  if (known.length === 0) return null;
  return (
    <View style={styles.facts}>
      {known.map((fact, index) => (
        <View key={index} style={styles.fact}>
          {fact}
          {index < known.length - 1 && <View style={styles.separator} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8, paddingHorizontal: 20, paddingVertical: 24 },
  facts: { flexDirection: "row", flexWrap: "wrap", rowGap: 4 },
  fact: { flexDirection: "row", alignItems: "center", gap: 4 },
  separator: { width: 1, height: 12, marginHorizontal: 8, backgroundColor: colors.shadowBlack20 },
});
