import { useDeferredValue, useEffect, useRef } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { logHotelPageReviewAnchor, logHotelPageStickyMenu } from "@/analytics/events/catalogue";
import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelDTO } from "@/api/schemas/hotel";
import { hasEnoughReviews } from "@/components/hotel-card/HotelRateAndReview";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { StatusBarGround } from "@/design-system/window/StatusBarGround";
import { useDisclosure, useKameleoonFeatureFlag } from "@/hooks";
import { getDistance } from "@/services/search/mapGeometry";
import { readSupportPhone } from "@/vendors/remote-config/supportPhone";

import { getHotelPhotos } from "../gallery/hotelPhotos";
import { PHOTOS_HEIGHT } from "../gallery/PhotosCarousel";
import { ClassicHeader } from "../header/ClassicHeader";
import {
  getHeroImageHeight,
  getStickyHeaderVisibleFrom,
  STICKY_HEADER_CONTENT_HEIGHT,
} from "../header/heroLayout";
import { HotelDetailsHero } from "../header/HotelDetailsHero";
import { HotelDetailsStickyHeader } from "../header/HotelDetailsStickyHeader";
import type { HotelRouteParams } from "../hotelRouteParams";
import { OffersSection } from "../offers/OffersSection";
import { HotelDetailsOffersTitle } from "../sections/HotelDetailsOffersTitle";
import { HotelLocationModal } from "../sections/location/HotelLocationModal";
import { useCurrentPosition } from "../sections/location/useCurrentPosition";
import { useReviews } from "../sections/reviews/useReviews";
import { useHotelStoreHandle } from "../store/HotelStoreProvider";
import { PageMenu, PinnedMenu } from "../tabs/PageMenu";
import { useTurnToHeading } from "../tabs/SectionHeadings";
import { getSectionOffset, type Section } from "../tabs/sections";
import { GiftCardBlock } from "./GiftCardBlock";
import { PageBlock } from "./PageBlock";
import { PageSections } from "./PageSections";
import { useChosenOffersScroll } from "./useChosenOffersScroll";
import { usePageActions } from "./usePageActions";
import { usePageScroll } from "./usePageScroll";
import { usePageViewEvent } from "./usePageViewEvent";
import { useScreenshotAware } from "./useScreenshotAware";
import { useTaxesAndFeesLoad } from "./useTaxesAndFeesLoad";

interface HotelDetailsScreenProps {
  hotel: HotelDTO;
  /** With the page's one date filled in. */
  params: HotelRouteParams & { checkinDate: string };
  onChangeDate: (date: string) => void;
  onBack: () => void;
  /** The page has something to show: its first photo, or that there is none. */
  onContentReady: () => void;
}

export function HotelDetailsScreen({
  hotel,
  params,
  onChangeDate,
  onBack,
  onContentReady,
}: HotelDetailsScreenProps) {
  const { top: topInset } = useSafeAreaInsets();
  const width = useAppWindowWidth();
  const isRedesigned = useKameleoonFeatureFlag(FEATURE_KEYS.HOTEL_DETAIL_HEADER_REDESIGN).value === "on";
  const isInSortingTest = useKameleoonFeatureFlag(FEATURE_KEYS.IMAGE_SORTING_TAGS).value === "on";
  const store = useHotelStoreHandle();
  const { scrollRef, ...scroll } = usePageScroll();
  const turnToHeading = useTurnToHeading();
  const map = useDisclosure();

  const photos = getHotelPhotos(hotel, isInSortingTest);
  const { buttons, onPressPhoto } = usePageActions(hotel, photos, onBack);
  const { bestRating, userReviews, reviewLoad, reviews, onFetchMoreReviews } = useReviews(
    hotel.id,
    hotel.review,
  );
  const hasReviews = hasEnoughReviews(hotel.review?.count) && bestRating !== undefined;
  // The summary says beforehand whether there are some to show.
  const areReviewsAwaited =
    reviews.isPending && (hotel.review?.acceptedReviewsCount ?? hotel.review?.count ?? 0) > 0;
  const page = useRef<View>(null);
  const { chosen, stop: stopScroll } = useChosenOffersScroll(page, params, scroll);

  useTaxesAndFeesLoad(hotel.id, params.checkinDate);
  usePageViewEvent(hotel, params.checkinDate, reviews.data && userReviews.length);
  useScreenshotAware(() => {
    void createTaggingPlan(hotel, store.getState().offers).sendScreenshotDetailHotelBrazeTag();
  });
  const hasPhotos = photos.length > 0;
  useEffect(() => {
    if (!hasPhotos) onContentReady();
  }, [hasPhotos, onContentReady]);

  const leadTo = (section: Section, getOffset: (top: number) => number) =>
    scroll.goToSection(section, getOffset, () => turnToHeading(section));

  function goToSection(section: Section) {
    logHotelPageStickyMenu();
    leadTo(section, (top) => getSectionOffset(section, top, topInset));
  }

  function goToReviews() {
    logHotelPageReviewAnchor();
    if (!isRedesigned) return goToSection("REVIEWS");
    leadTo("REVIEWS", (top) => top - topInset - STICKY_HEADER_CONTENT_HEIGHT);
  }

  const header = {
    hotel,
    photos: photos.map(({ normal }) => normal),
    reviews: areReviewsAwaited ? undefined : userReviews,
    onPressPhoto,
    onLoadFirstImage: onContentReady,
    onPressReviews: goToReviews,
    onOpenMap: map.open,
  };
  const menu = {
    onGoToSection: goToSection,
    withReviews: hasReviews,
    withEquipments: !!hotel.equipments?.length,
  };
  const heroHeight = getHeroImageHeight(width);
  const visibleFrom = getStickyHeaderVisibleFrom(heroHeight, topInset);
  const supportPhone = readSupportPhone();
  // What lies further down comes after the first picture of the page, in pieces that keep it quick to touch.
  const areSectionsDrawn = useDeferredValue(true, false);

  return (
    <View
      ref={page}
      style={styles.page}
      // Asked at every touch, before what is touched; the touch isn't taken.
      onStartShouldSetResponderCapture={() => {
        stopScroll();
        scroll.letGo();
        store.getState().setInUse();
        return false;
      }}
      // A wheel scrolls without a touch.
      {...(Platform.OS === "web" && { onWheel: scroll.letGo })}
    >
      <Animated.ScrollView
        ref={scrollRef}
        testID={testIds.hotelView.scrollView}
        onScroll={scroll.onScroll}
        scrollEventThrottle={16}
        // What comes or goes above doesn't move what is being read; browsers see to it by themselves.
        maintainVisibleContentPosition={KEEP_IN_PLACE}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        <PageBlock name="header" measure={scroll.measure}>
          {isRedesigned ? (
            <HotelDetailsHero
              {...header}
              imageHeight={heroHeight}
              scrollY={scroll.scrollY}
              stickyHeaderVisibleFrom={visibleFrom}
            />
          ) : (
            <>
              <ClassicHeader {...header} actions={buttons} />
              <PageMenu {...menu} />
            </>
          )}
        </PageBlock>
        {isRedesigned && (
          <PageBlock name="offersTitle" measure={scroll.measure}>
            <HotelDetailsOffersTitle />
          </PageBlock>
        )}
        <PageBlock name="offers" measure={scroll.measure}>
          <OffersSection
            hotel={hotel}
            checkinDate={params.checkinDate}
            onChangeDate={onChangeDate}
            chosen={chosen}
          />
        </PageBlock>
        <PageBlock name="giftCard" measure={scroll.measure}>
          <GiftCardBlock isGiftCardEnabled={hotel.isGiftCardEnabled} />
        </PageBlock>
        {areSectionsDrawn && (
          <PageSections
            hotel={hotel}
            checkinDate={params.checkinDate}
            measure={scroll.measure}
            supportPhone={supportPhone}
            openMap={map.open}
            hasReviews={hasReviews}
            reviews={userReviews}
            reviewLoad={reviewLoad}
            onFetchMoreReviews={onFetchMoreReviews}
          />
        )}
      </Animated.ScrollView>
      {isRedesigned ? (
        <HotelDetailsStickyHeader {...buttons} scrollY={scroll.scrollY} visibleFrom={visibleFrom} />
      ) : (
        <>
          <StatusBarGround picture={{ height: PHOTOS_HEIGHT, scrollY: scroll.scrollY }} />
          <PinnedMenu {...menu} scrollY={scroll.scrollY} tops={scroll.tops} />
        </>
      )}
      <LocationModal hotel={hotel} supportPhone={supportPhone} isVisible={map.isOpen} onClose={map.close} />
    </View>
  );
}

interface LocationModalProps {
  hotel: HotelDTO;
  supportPhone?: string;
  isVisible: boolean;
  onClose: () => void;
}

function LocationModal({ hotel, supportPhone, isVisible, onClose }: LocationModalProps) {
  const guest = useCurrentPosition(isVisible);
  const { position } = hotel;
  return (
    <HotelLocationModal
      isVisible={isVisible}
      onClose={onClose}
      hotelCoordinates={position}
      guestPosition={guest}
      hotelAddress={hotel.address}
      hotelDirection={hotel.direction}
      hotelPhoneNumber={supportPhone}
      hotelDistance={
        guest && position
          ? getDistance([guest.longitude, guest.latitude], [position.lon, position.lat])
          : undefined
      }
    />
  );
}

/** By the first child in sight, in the order in which they are drawn: with a `zIndex`, the header would be the last. */
const KEEP_IN_PLACE = { minIndexForVisible: 0 };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden", backgroundColor: colors.pureCloud },
});
