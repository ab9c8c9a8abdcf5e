import { StyleSheet, View } from "react-native";

import type { FeaturedLumivaleOfferDTO } from "@/api/schemas/lumivale";
import { Pressable } from "@/design-system/buttons/Pressable";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { listPackagedAddons } from "@/services/offers/packagedAddons";

import { useOpenHotel } from "./useOpenHotel";

interface LumivaleCardProps {
  offer: FeaturedLumivaleOfferDTO | null | undefined;
  hotelSlug: string;
  /** "yyyy-MM-dd"; without one the hotel's page chooses. */
  checkinDate?: string;
}

/** The all-inclusive offer that a hotel puts forward: a strip at the foot of its card that opens the hotel's page. */
export function LumivaleCard({ offer, hotelSlug, checkinDate = "" }: LumivaleCardProps) {
  const openHotel = useOpenHotel();
  if (!offer) return null;
  return (
    <Pressable
      role="link"
      onPress={() => openHotel({ slug: hotelSlug, checkinDate, experience: offer.name })}
      style={styles.strip}
    >
      <LumivaleGradient style={styles.brand}>
        <View style={styles.firstLine}>
          <DSText typo="title6" color="pureCloud" aria-label="Lumivale">
            Lumi
          </DSText>
          <DSIcon name="lumivaleStars_fill" size={10} color="pureCloud" />
        </View>
        <DSText aria-hidden typo="title6" color="pureCloud" style={styles.secondLine}>
          vale
        </DSText>
      </LumivaleGradient>
      <View style={styles.texts}>
        <DSText typo="title4" numberOfLines={1}>
          {offer.name}
        </DSText>
        <DSText typo="captionMedium" numberOfLines={1}>
          {listPackagedAddons(offer.packagedAddons)}
        </DSText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    marginTop: 8,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: 10,
    overflow: "hidden",
  },
  brand: { width: 64, paddingVertical: 10, alignItems: "center", justifyContent: "center" },
  firstLine: { flexDirection: "row" },
  secondLine: { marginTop: -4 },
  texts: { flex: 1, justifyContent: "center", gap: 2, paddingVertical: 10, paddingHorizontal: 12 },
});
