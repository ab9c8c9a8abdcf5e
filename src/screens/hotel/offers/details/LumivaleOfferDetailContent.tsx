import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import { Touchable } from "@/design-system/buttons/Touchable";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { LumivaleCarousel } from "@/design-system/media/LumivaleCarousel";
import { DSText } from "@/design-system/text/DSText";
import { radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { toCapitals } from "@/i18n/capitals";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { formatServerText } from "@/i18n/serverTexts";

import { HotelEquipments } from "../../sections/equipments/HotelEquipments";
import { Timeslot } from "../cards/Timeslot";
import { DetailsSection } from "./DetailsSection";
import { LumivalePackagedAddon } from "./LumivalePackagedAddon";
import { OfferAddons } from "./OfferAddons";
import { SpecialConditions } from "./SpecialConditions";

interface LumivaleOfferDetailContentProps {
  ratePlan: RatePlanDTO;
  hotel: HotelDTO;
  /** "yyyy-MM-dd" */
  checkinDate: string;
}

const ROOM_PHOTO_RATIO = 100 / 117;

const toPhotos = (paths: readonly string[] | null) => (paths ?? []).map((normal) => ({ normal }));

/** An experience, told like a brochure. */
export function LumivaleOfferDetailContent({
  ratePlan,
  hotel,
  checkinDate,
}: LumivaleOfferDetailContentProps) {
  const intl = useIntl();
  const { formatMessage, locale } = intl;
  const width = useAppWindowWidth();
  const { sortedPhotos, assetPhotos, description, surface, equipments } = ratePlan;
  const bedding = formatServerText(intl, ratePlan.bedding);
  const addons = ratePlan.addons ?? [];
  const title = (id: string) => toCapitals(formatMessage({ id }), locale);
  const features = [
    ...(surface ? [{ icon: "home" as const, text: surface }] : []),
    ...(bedding ? [{ icon: "bed" as const, text: bedding }] : []),
  ];
  const services = (ratePlan.packagedAddons ?? []).flatMap(({ addonList }) => addonList ?? []);
  return (
    <>
      {!!sortedPhotos?.length && (
        <View style={styles.photos}>
          <View style={styles.rounded}>
            <LumivaleCarousel photos={toPhotos(sortedPhotos)} width={width} />
          </View>
        </View>
      )}
      <DetailsSection hasLine={false}>
        <Timeslot type="lumivale" timeslot={ratePlan.timeslot} />
        <View style={styles.row}>
          <DSText typo="title1" role="heading">
            {ratePlan.name}
          </DSText>
          <DSIcon name="lumivaleStars_gradient" size={24} />
        </View>
        <View style={styles.row}>
          <StarRatingRow count={hotel.starRating} />
          <DSText typo="body3_neutral">{hotel.name}</DSText>
        </View>
      </DetailsSection>
      <DetailsSection title={title("hotel.lumivaleExperience.lumivaleProgram")}>
        {!!description && <DSText typo="body3_neutral">{readableText(description)}</DSText>}
      </DetailsSection>
      <DetailsSection title={title("common.yourRoom")}>
        <View style={styles.roomPhotos}>
          <View style={styles.rounded}>
            <LumivaleCarousel photos={toPhotos(assetPhotos)} width={width} ratio={ROOM_PHOTO_RATIO} />
          </View>
        </View>
        <View style={styles.features}>
          {features.map(({ icon, text }) => (
            <View key={icon} style={styles.feature}>
              <DSIcon name={icon} size={16} />
              <DSText typo="body3_neutral">{text}</DSText>
            </View>
          ))}
        </View>
        <LumivaleAllAmenities equipments={equipments} />
      </DetailsSection>
      <DetailsSection title={title("hotel.lumivaleExperience.includedInOffer")}>
        {services.map((service) => (
          <LumivalePackagedAddon key={service.name} addon={service} />
        ))}
      </DetailsSection>
      {addons.length > 0 && (
        <DetailsSection title={title("common.addons")}>
          <OfferAddons addons={addons} />
        </DetailsSection>
      )}
      <SpecialConditions hotel={hotel} checkinDate={checkinDate} hasLine={addons.length === 0} />
    </>
  );
}

function LumivaleAllAmenities({ equipments }: Pick<RatePlanDTO, "equipments">) {
  const { formatMessage, locale } = useIntl();
  const [isOpen, setOpen] = useState(false);
  if (!equipments?.length) return null;
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.amenitiesHeader}>
        <DSText typo="title6">{toCapitals(formatMessage({ id: "common.allAmenities" }), locale)}</DSText>
        <DSIcon name={isOpen ? "chevron-up" : "chevron-down"} size={20} />
      </Touchable>
      {isOpen && (
        <Animated.View entering={FadeIn.duration(300)}>
          <HotelEquipments
            equipments={equipments}
            displayedElements={equipments.length}
            displayTitle={false}
            withHorizontalPadding={false}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  photos: { alignItems: "center", paddingTop: 8 },
  // The carousel reckons with the window's whole width.
  roomPhotos: { alignItems: "center", marginHorizontal: -20 },
  rounded: { overflow: "hidden", borderRadius: radius.md },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  features: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  feature: { flexDirection: "row", alignItems: "center", gap: 6 },
  amenitiesHeader: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 44,
  },
});
