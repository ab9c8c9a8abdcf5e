import { useSharedValue } from "react-native-reanimated";

import type { HotelDTO } from "@/api/schemas/hotel";
import { ClassicHeader } from "@/screens/hotel/header/ClassicHeader";
import { HotelDetailsHero } from "@/screens/hotel/header/HotelDetailsHero";
import { GiftCardBanner } from "@/screens/hotel/page/GiftCardBanner";
import { HotelDetailsMenu } from "@/screens/hotel/tabs/HotelDetailsMenu";

import { Example } from "../kit/Example";
import { reviews, reviewSummary } from "../kit/sampleHotelPage";

export const title = "Hotel page: headers";

const NAME = "Grand Hôtel des Trois Rivières et des Écuries du Roi, Paris Montparnasse";
const ADDRESS = "12 rue des Petites-Écuries-Saint-Martin, entrée par la cour, 75010 Paris";
const PHOTOS = ["/photos/0.jpg", "/photos/1.jpg", "/photos/2.jpg"];

const ignore = () => {};
const hotel = (fields: Partial<HotelDTO>) =>
  ({ name: "Hôtel Ambrelune", address: "35 Place du Marché", starRating: 4, ...fields }) as HotelDTO;

const EXAMPLES = [
  {
    title: "long texts, new, with reviews",
    hotel: hotel({ name: NAME, address: ADDRESS, superfilters: [13], review: reviewSummary }),
    photos: PHOTOS,
    reviews: reviews(3),
  },
  { title: "no photo, no stars, no review", hotel: hotel({ starRating: 0 }), photos: [], reviews: [] },
];

const handlers = {
  onPressPhoto: ignore,
  onLoadFirstImage: ignore,
  onPressReviews: ignore,
  onOpenMap: ignore,
};

export default function HotelHeadersPage() {
  const scrollY = useSharedValue(0);
  return (
    <>
      {EXAMPLES.map(({ title, ...header }) => (
        <Example key={title} isFullWidth title={`Classic: ${title}`}>
          <ClassicHeader
            {...header}
            {...handlers}
            actions={{
              hotelName: NAME,
              isFavorite: true,
              onBack: ignore,
              onShare: ignore,
              onFavorite: ignore,
            }}
          />
        </Example>
      ))}
      {EXAMPLES.map(({ title, ...header }) => (
        <Example key={title} isFullWidth title={`Redesigned: ${title}`}>
          <HotelDetailsHero
            {...header}
            {...handlers}
            imageHeight={332}
            scrollY={scrollY}
            stickyHeaderVisibleFrom={276}
          />
        </Example>
      ))}
      <Example isFullWidth title="Tabs: all with offers; without amenities and reviews">
        <HotelDetailsMenu
          activeSection="OFFERS"
          onGoToSection={ignore}
          withReviews
          withEquipments
          offersCount={12}
        />
        <HotelDetailsMenu
          activeSection="PRESENTATION"
          onGoToSection={ignore}
          withReviews={false}
          withEquipments={false}
          offersCount={0}
        />
      </Example>
      <Example isFullWidth title="Gift cards: with a discount, without">
        <GiftCardBanner promotionRate={10} onPress={ignore} />
        <GiftCardBanner promotionRate={0} onPress={ignore} />
      </Example>
    </>
  );
}
