import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { HotelChainGroupLogo } from "@/components/hotel-card/HotelChainGroupLogo";
import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { useHotelCardValues, type HotelCardValues } from "@/components/hotel-card/useHotelCardValues";
import { ZelmorCard, type ZelmorCardProps } from "@/components/hotel-card/ZelmorCard";
import { ToggleSwitch } from "@/components/ToggleSwitch";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { SmallZelmorCard } from "@/screens/search/carousel/SmallZelmorCard";
import { SmallLumivaleSuperFilter } from "@/screens/search/SmallLumivaleSuperFilter";
import { getShownPrice } from "@/services/prices/shownPrice";
import { useDebugStore } from "@/stores/useDebugStore";
import { useMapPOI } from "@/stores/useMapPOI";

import { Example } from "../kit/Example";
import { lumivaleOffer, pricing, sampleHotel, slot } from "../kit/sampleHotels";

export const title = "Hotel cards";

type Shape = [
  title: string,
  hotel: Partial<HotelCardDTO>,
  properties?: Partial<ZelmorCardProps & HotelCardValues>,
];

const LONG_NAME = "Grand Hôtel des Jardins de l'Observatoire & Résidence Thermale du Luxembourg";
const POOL_DAY = lumivaleOffer(
  "Champagne & pool day for two",
  "Welcome glass",
  "",
  "Massage 30 min",
  "Lunch",
);

const SHAPES: Shape[] = [
  ["Two slots, discount, payment at the hotel", {}],
  [
    "Everything at once, in its longest form",
    {
      name: LONG_NAME,
      city: "Saint-Rémy-lès-Chevreuse",
      starRating: 5,
      isPoolIncluded: true,
      chain: "PULLMAN",
      review: { globalAverageRating: 4.85, count: 12_408 },
      searchContextPrepaymentType: "partial",
      bookingFeesCollector: "zelmor",
      pricingInformation: pricing(1279, 2499, 49, 125),
      offerAvailabilities: {
        timeslots: [
          slot("09:30", "12:30", [180, 270]),
          slot("11:00", "17:00", [300]),
          slot("14:00", "20:00"),
          slot("18:00", "23:30"),
        ],
      },
      featuredLumivaleOffer: POOL_DAY,
    },
    { isHighlighted: true, slotsFreeNow: "0,1", distance: "12.4 km from Gare de Lyon - Diderot - Bercy" },
  ],
  [
    "Your selection, sold out",
    { isPoolIncluded: true, featuredLumivaleOffer: POOL_DAY },
    { isHighlighted: true, isUnavailable: true },
  ],
  [
    "Fees prepaid to the brand; three slots; sliding stay",
    {
      searchContextPrepaymentType: "partial",
      bookingFeesCollector: "zelmor",
      offerAvailabilities: {
        timeslots: [slot("08:00", "20:00", [180]), slot("10:00", "14:00"), slot("14:00", "18:00")],
      },
    },
  ],
  [
    "Prepayment to the hotel; room free now",
    { searchContextPrepaymentType: "partial" },
    { slotsFreeNow: "1" },
  ],
  [
    "Not refundable; 19 % off",
    { searchContextPrepaymentType: "full", pricingInformation: pricing(89, 110, 19) },
  ],
  [
    "Prepayment unknown, prices with all taxes",
    { searchContextPrepaymentType: undefined },
    { price: getShownPrice(sampleHotel, true) },
  ],
  ["New hotel, whose reviews aren't shown; favourite", { superfilters: [13] }, { isFavorite: true }],
  [
    "Two reviews; one photo; one slot as a mere label",
    {
      review: { globalAverageRating: 5, count: 2 },
      photos: sampleHotel.photos.slice(0, 1),
      offerAvailabilities: { timeslots: ["10:00 - 16:00"] },
    },
  ],
  [
    "No photo, no stars, no city, no reviews, no price, no slots",
    {
      photos: [],
      starRating: 0,
      city: "",
      review: undefined,
      pricingInformation: undefined,
      offerAvailabilities: null,
      group: "LOUVRE HOTELS",
    },
  ],
];

const LUMIVALE_MARKET = { lumivale: [{ slug: "paris", cityName: "Paris", enabled: true }] };

const ignore = () => {};
const today = new Date().toISOString().slice(0, 10);

export default function HotelCardsPage() {
  const valuesOf = useHotelCardValues(today);
  const windowWidth = useAppWindowWidth();
  const [lastPress, setLastPress] = useState("nothing yet");
  const [swipes, setSwipes] = useState(0);
  return (
    <>
      <DSText typo="captionMedium">{`Pressed: ${lastPress}. Photos swiped: ${swipes}`}</DSText>
      <SearchAround />
      {SHAPES.map(([name, fields, properties], index) => {
        const hotel = { ...sampleHotel, ...fields, id: index + 1 };
        return (
          <Example key={name} title={name}>
            <View style={styles.fullWidth}>
              <ZelmorCard
                hotel={hotel}
                checkinDate={today}
                onCardPress={(element, slot) => setLastPress(`${element} ${slot?.startHour ?? ""}`)}
                setCountImageScroll={setSwipes}
                {...valuesOf(hotel)}
                {...properties}
              />
            </View>
          </Example>
        );
      })}
      <Example title="Small cards of the map, at their width">
        {SHAPES.slice(0, 4).map(([name, fields, properties], index) => (
          <View key={name} style={{ width: 0.9 * windowWidth - 20 }}>
            <SmallZelmorCard
              hotel={{ ...sampleHotel, ...fields, id: index + 1 }}
              price={getShownPrice({ ...sampleHotel, ...fields }, false)}
              isFavorite={false}
              isHighlighted={properties?.isHighlighted ?? false}
              isUnavailable={properties?.isUnavailable ?? false}
              distance={properties?.distance}
              navigateToHotel={(element, slot) => setLastPress(`${element} ${slot?.startHour ?? ""}`)}
            />
          </View>
        ))}
      </Example>
      <Scores />
      <LumivaleFilter />
    </>
  );
}

function LumivaleFilter() {
  const [isActive, setActive] = useState(true);
  return (
    <>
      <Example title="Way out of the Lumivale filter, in markets that have Lumivale">
        <DSButton
          label="Be in such a market"
          size="small"
          variant="lightOutlined"
          onPress={() => useDebugStore.getState().setRemoteConfig(LUMIVALE_MARKET)}
        />
        <SmallLumivaleSuperFilter />
      </Example>
      <Example title="Switches: one that follows, one whose owner refuses" isRow>
        <ToggleSwitch isActive={isActive} onToggle={() => setActive(!isActive)} />
        <ToggleSwitch isActive={false} onToggle={ignore} />
      </Example>
    </>
  );
}

/** Distances count from there. */
function SearchAround() {
  const { currentPOI, setPoi } = useMapPOI();
  const station = { name: "<b>Gare</b> de Lyon", centroid: [2.373, 48.844], type: "trainstation" } as const;
  return (
    <DSButton
      label={currentPOI ? "Search around nothing" : "Search around a station"}
      size="small"
      variant="lightOutlined"
      onPress={() => setPoi(currentPOI ? undefined : { ...station, centroid: [...station.centroid] })}
    />
  );
}

function Scores() {
  return (
    <>
      <Example title="Scores of the hotel page: 4.5, 3.5, 3.4">
        {[4.5, 3.5, 3.4].map((rating) => (
          <HotelRateAndReview
            key={rating}
            reviewRating={rating}
            reviewCount={48}
            onPressReviews={ignore}
            isFromHotelScreen
          />
        ))}
      </Example>
      <Example title="In its reviews section">
        <HotelRateAndReview
          reviewRating={4.1}
          reviewCount={48}
          onPressReviews={ignore}
          onPressAlert={ignore}
          isFromHotelScreen
          isFromSectionReviewsHotelScreen
        />
      </Example>
      <Example title="Chain logos" isRow background="shadowBlack20">
        <HotelChainGroupLogo chain="IBIS" />
        <HotelChainGroupLogo group="LOUVRE HOTELS" size="large" />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  // The cards reckon with the whole window.
  fullWidth: { marginHorizontal: -20 },
});
