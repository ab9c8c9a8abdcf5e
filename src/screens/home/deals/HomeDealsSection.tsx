import { StyleSheet } from "react-native";

import { useOpenHotel } from "@/components/hotel-card/useOpenHotel";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useFavorites, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { getShownPrice } from "@/services/prices/shownPrice";

import { HomeCardRow } from "../HomeCardRow";
import { getHomeCardWidth } from "../homeCards";
import { useHomePricesIncludeAllTaxesUs } from "../HomePricing";
import { HomeSection } from "../HomeSection";
import { openResults } from "../openResults";
import { SkeletonCardRow } from "../SkeletonCardRow";
import { SkeletonTitle } from "../SkeletonShape";
import { HomeHotelCard } from "./HomeHotelCard";
import { placeNameFromSlug } from "./placeNameFromSlug";
import { useHomeDealsSearch } from "./useHomeDealsSearch";

/** Hotels that can be booked on the next day for it, with their prices. */
export function HomeDealsSection() {
  const { formatMessage } = useIntl();
  const { searchPage } = useRemoteConfig();
  const { hotels, isSettled, checkinDate, isAroundMe, position } = useHomeDealsSearch();
  const { favoriteHotelIds } = useFavorites();
  const areAllTaxesWanted = useHomePricesIncludeAllTaxesUs();
  const width = getHomeCardWidth(useAppWindowWidth());
  const openHotel = useOpenHotel();

  const city = isAroundMe ? "" : placeNameFromSlug(searchPage);
  const title = city
    ? formatMessage({ id: "home-app.deals.title" }, { city })
    : formatMessage({ id: "home-app.reassurance.discount.title" });
  const openAll = () =>
    openResults(
      isAroundMe && position
        ? { type: "updateParams", name: "centroid", value: [position.latitude, position.longitude] }
        : { type: "updateParams", name: "placeSlug", value: searchPage },
      checkinDate,
    );

  return (
    <HomeSection isReady={isSettled} title={title} action={<SeeAll onPress={openAll} />}>
      {hotels.length > 0 && (
        <HomeCardRow
          items={hotels}
          getKey={({ id }) => String(id)}
          renderCard={(hotel) => (
            <HomeHotelCard
              hotel={hotel}
              width={width}
              checkinDate={checkinDate}
              price={getShownPrice(hotel, areAllTaxesWanted)}
              isFavorite={favoriteHotelIds.includes(hotel.id)}
              onOpen={openHotel}
            />
          )}
        />
      )}
    </HomeSection>
  );
}

function SeeAll({ onPress }: { onPress: () => void }) {
  return (
    <Touchable hitSlop={12} style={styles.seeAll} onPress={onPress}>
      <DSText typo="button" color="purpleDawn">
        {useIntl().formatMessage({ id: "home-app.deals.see-all" })}
      </DSText>
      <DSIcon name="chevron-right" size={12} color="purpleDawn" />
    </Touchable>
  );
}

/** Of nearly all: what stands below the cards doesn't move when they arrive. */
const CARD_HEIGHT = 319;

export function HomeDealsSkeleton() {
  return (
    <>
      <SkeletonTitle width={200} actionWidth={60} />
      <SkeletonCardRow getHeight={() => CARD_HEIGHT} radius={16} />
    </>
  );
}

const styles = StyleSheet.create({ seeAll: { flexDirection: "row", alignItems: "center", gap: 4 } });
