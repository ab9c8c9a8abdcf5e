import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { logHotelPageSeeAllAddons } from "@/analytics/events/catalogue";
import type { HotelAddonCategoryDTO } from "@/api/schemas/addons";
import { useScoring } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";
import type { ScoringAction } from "@/services/scoring/scoringActions";

import { Section } from "../Section";
import { HotelAddon } from "./HotelAddon";
import { HotelAddonSlider } from "./HotelAddonSlider";

interface HotelAddonsSectionProps {
  addons: readonly HotelAddonCategoryDTO[];
  hotelId: number;
  hotelName: string;
}

const SCORED_CATEGORIES: Readonly<Record<string, ScoringAction>> = {
  "common.addon.sparkling-alcohols": "hasSeenDetailsAddOnSparklingAlcohols",
  "common.addon.love-box": "hasSeenDetailsAddOnLoveBox",
  "common.addon.flowers": "hasSeenDetailsAddOnFlowers",
  "common.addon.spa": "hasSeenDetailsAddOnSpa",
};

/** What the hotel sells on top of a stay, by category. */
export function HotelAddonsSection({ addons, hotelId, hotelName }: HotelAddonsSectionProps) {
  const { formatMessage } = useIntl();
  const markScoringActionAsDone = useScoring((state) => state.markScoringActionAsDone);
  const [chosen, setChosen] = useState<HotelAddonCategoryDTO>();
  const [isOpen, setOpen] = useState(false);

  function open(category: HotelAddonCategoryDTO) {
    const action = SCORED_CATEGORIES[category.name];
    if (action) markScoringActionAsDone(action);
    setChosen(category);
    setOpen(true);
    productAnalytics.track("hotel_page__addon_category_click", { addon_category_id: category.id });
    logHotelPageSeeAllAddons();
  }

  return (
    <Section
      title={formatMessage({ id: "hotel.add.ons.a.la.carte" })}
      subtitle={formatMessage({ id: "hotel.add.ons.a.la.carte.subtitle" }, { hotelName })}
    >
      <View style={styles.tiles}>
        {addons.map((category) => (
          <HotelAddon
            key={category.id}
            image={category.image}
            name={category.name}
            minPrice={category.minPrice}
            onPress={() => open(category)}
          />
        ))}
      </View>
      <HotelAddonSlider isVisible={isOpen} addon={chosen} hotelId={hotelId} onClose={() => setOpen(false)} />
    </Section>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 16 },
});
