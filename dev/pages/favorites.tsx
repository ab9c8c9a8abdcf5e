import { View } from "react-native";

import type { FavoriteDTO } from "@/api/schemas/favorites";
import { EmptyFavoritesList } from "@/screens/favorites/EmptyFavoritesList";
import { FavoriteCard } from "@/screens/favorites/FavoriteCard";
import { FavoriteCardSkeleton } from "@/screens/favorites/FavoriteCardSkeleton";

import { Example } from "../kit/Example";
import { lumivaleOffer, pricing, sampleHotel } from "../kit/sampleHotels";

export const title = "Favourites";

const favorite: FavoriteDTO = {
  id: 1,
  city: "Paris",
  name: "Hôtel Opaline",
  photos: sampleHotel.photos ?? [],
  starRating: 4,
  globalAverageReviewNote: 4.6,
  hotelSlug: "hotel-opaline",
  category: "hotel",
  pricingInformation: pricing(89, 129, 31),
  pricingInformationB: pricing(104, 149, 30),
  isPoolIncluded: false,
  totalReview: 128,
  hasLumivaleAvailable: false,
  featuredLumivaleOffer: null,
  showPricesWithoutBookingFees: false,
};

const SHAPES: [title: string, changes: Partial<FavoriteDTO>, isPricesIncludeAllTaxesUs?: boolean][] = [
  ["Discount and reviews", {}],
  ["Prices with all taxes", {}, true],
  [
    "Everything at once, in its longest form",
    {
      name: "Grand Hôtel des Jardins de l'Observatoire & Résidence Thermale du Luxembourg",
      city: "Saint-Rémy-lès-Chevreuse",
      starRating: 5,
      totalReview: 12_408,
      isPoolIncluded: true,
      pricingInformation: pricing(1279, 2499, 49),
      hasLumivaleAvailable: true,
      featuredLumivaleOffer: lumivaleOffer("Champagne & pool day for two", "Welcome glass", "Lunch") ?? null,
    },
  ],
  ["Sold out, with a pool", { isPoolIncluded: true, pricingInformation: pricing(0, 0, 0, 0) }],
  ["Two reviews, which aren't shown; no photo, no stars", { totalReview: 2, photos: [], starRating: 0 }],
];

export default function Favorites() {
  return (
    <>
      {SHAPES.map(([name, changes, isPricesIncludeAllTaxesUs = false]) => (
        <Example key={name} title={name}>
          <FavoriteCard
            hotel={{ ...favorite, ...changes }}
            isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
            onSelectHotel={() => {}}
          />
        </Example>
      ))}
      <Example title="Loading">
        <View style={{ marginHorizontal: -20 }}>
          <FavoriteCardSkeleton />
        </View>
      </Example>
      <Example title="None">
        <EmptyFavoritesList />
      </Example>
    </>
  );
}
