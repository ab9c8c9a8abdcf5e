import { View } from "react-native";

import { logHotelPagePhoneNumber } from "@/analytics/events/catalogue";
import type { HotelDTO } from "@/api/schemas/hotel";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

import { HotelAddonsSection } from "../sections/addons/HotelAddonsSection";
import { HotelSpecificCondition } from "../sections/conditions/HotelSpecificCondition";
import { HotelDescription } from "../sections/description/HotelDescription";
import { HotelEquipments } from "../sections/equipments/HotelEquipments";
import { HotelFAQ } from "../sections/faq/HotelFAQ";
import { HotelWeLike } from "../sections/highlights/HotelWeLike";
import { HotelLocationSection } from "../sections/location/HotelLocationSection";
import { HotelDetailsReviews } from "../sections/reviews/HotelDetailsReviews";
import type { ReviewLoad, UserReview } from "../sections/reviews/useReviews";
import { useHotelStore } from "../store/HotelStoreProvider";
import { PageBlock } from "./PageBlock";
import type { PageScroll } from "./usePageScroll";

interface PageSectionsProps {
  hotel: HotelDTO;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  measure: PageScroll["measure"];
  supportPhone?: string;
  openMap: () => void;
  hasReviews: boolean;
  reviews: readonly UserReview[];
  reviewLoad: ReviewLoad;
  onFetchMoreReviews: () => void;
}

/** What there is to know of the hotel, below its offers. */
export function PageSections({
  hotel,
  checkinDate,
  measure,
  supportPhone,
  openMap,
  hasReviews,
  reviews,
  reviewLoad,
  onFetchMoreReviews,
}: PageSectionsProps) {
  const addons = useHotelStore((state) => state.addons);
  const taxesAndFees = useHotelStore((state) => state.taxesAndFees);
  const { specificConditions, equipments, highlights, review } = hotel;
  const { showPricesWithAllTaxes } = resolveAbTestPricing(
    hotel.pricingInformation,
    hotel.pricingInformationB,
    useIsPricesIncludeAllTaxesUs(),
  );
  return (
    <>
      {specificConditions && (
        <PageBlock name="conditions" measure={measure}>
          <HotelSpecificCondition
            conditions={specificConditions}
            equipments={(equipments ?? []).filter((equipment) => equipment.isAssociatedToRatePlan)}
            checkinDate={checkinDate}
            isSingaporeHotel={hotel.countryCode === "SG"}
          />
        </PageBlock>
      )}
      <PageBlock name="description" measure={measure}>
        <HotelDescription description={hotel.description} chain={hotel.chain} group={hotel.group} />
      </PageBlock>
      {highlights && (
        <PageBlock name="highlights" measure={measure}>
          <HotelWeLike highLights={highlights} />
        </PageBlock>
      )}
      {equipments && equipments.length > 0 && (
        <PageBlock name="equipments" measure={measure}>
          <HotelEquipments
            tab="EQUIPMENTS"
            equipments={equipments}
            checkinDate={checkinDate}
            hasIconsList
            fromHotelDetail
          />
        </PageBlock>
      )}
      {addons && addons.length > 0 && (
        <PageBlock name="addons" measure={measure}>
          <HotelAddonsSection addons={addons} hotelId={hotel.id} hotelName={hotel.name} />
        </PageBlock>
      )}
      <PageBlock name="faq" measure={measure}>
        <HotelFAQ
          specificConditions={specificConditions}
          equipments={equipments ?? []}
          countryCode={hotel.countryCode}
          checkinDate={checkinDate}
          taxesAndFees={taxesAndFees}
          areAllTaxesIncluded={showPricesWithAllTaxes}
        />
      </PageBlock>
      <PageBlock name="location" measure={measure}>
        <HotelLocationSection
          hotelName={hotel.name}
          address={hotel.address}
          direction={hotel.direction}
          phoneNumber={supportPhone}
          onPressPhoneNumber={() => logHotelPagePhoneNumber()}
          openMap={openMap}
        />
      </PageBlock>
      {hasReviews && review ? (
        <PageBlock name="reviews" measure={measure}>
          <HotelDetailsReviews
            hotelReview={review}
            globalAverageRating={review.globalAverageRating ?? 0}
            reviewCount={review.count}
            reviews={reviews}
            reviewLoad={reviewLoad}
            onFetchMoreReviews={onFetchMoreReviews}
          />
        </PageBlock>
      ) : (
        <View style={{ height: 20 }} />
      )}
    </>
  );
}
