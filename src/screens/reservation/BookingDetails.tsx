import { useDeferredValue, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType } from "@/api/schemas/enums";
import { AddToCalendarButton } from "@/components/AddToCalendarButton";
import { CancelSlider } from "@/components/booking-cancellation/CancelSlider";
import { tellCancellation } from "@/components/booking-cancellation/tellCancellation";
import { DSBookingStatus } from "@/components/booking-card/DSBookingStatus";
import { MainCard } from "@/components/booking-card/MainCard";
import { useOpenHotel } from "@/components/hotel-card/useOpenHotel";
import { InformationBanner } from "@/components/InformationBanner";
import { Breakdown } from "@/components/price-breakdown/Breakdown";
import { SlidingStayCheckout } from "@/components/SlidingStayCheckout";
import {
  BOOKING_STATUS_TRANSALITONS,
  isBookingCancelled,
  isBookingReplaced,
} from "@/constants/bookingMarkings";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useDisclosure, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";
import { BookingPart } from "@/screens/BookingPart";
import { describeReplacement } from "@/services/bookings/tellReplacement";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { getSlidingDuration } from "@/services/search/stayDurations";
import { useAuthStore } from "@/stores/useAuthStore";
import { readSupportPhone } from "@/vendors/remote-config/supportPhone";

import { BookingRows } from "./BookingRows";
import { HotelAddress } from "./HotelAddress";
import { ResendButton } from "./resend/ResendButton";
import { useSteadyPage } from "./useSteadyPage";

interface BookingDetailsProps {
  booking: TunnelBookingDTO;
  /** The guest came here to cancel. */
  beginsWithCancellation: boolean;
}

/** Where, when, how it stands and what it costs, and what can be done about it. */
export function BookingDetails({ booking, beginsWithCancellation }: BookingDetailsProps) {
  const { formatMessage } = useIntl();
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  const openHotel = useOpenHotel();
  const { timeBeforeTomorrow } = useRemoteConfig();
  const { bookingReference, hotel, offer, arrivalTime } = booking;
  const isLumivale = !!offer?.lumivaleOfferThematics?.length;
  const offerType = isLumivale ? ParentOfferType.LUMIVALE : ParentOfferType.ZELMOR;
  const duration = offer ? getSlidingDuration(offer) : null;
  const page = useRef<ScrollView>(null);
  const { onHeadLayout, scrolling } = useSteadyPage();
  // The card fills the first sight of the page; what lies below it follows at once.
  const isWhole = useDeferredValue(true, false);
  const cancellation = useDisclosure(beginsWithCancellation && !isBookingCancelled(booking));

  // Nothing else tells guests who hear a phone that the page is there.
  useSpoken([formatMessage({ id: "account.booking.details.my.booking" }), hotel?.name], "polite");

  function finishCancellation() {
    cancellation.close();
    // By then the page shows the booking's new state. The guest may have gone elsewhere, and is told all the same.
    setTimeout(() => {
      page.current?.scrollTo({ y: 0 });
      tellCancellation();
      reportCancellation(booking);
    }, 2000);
  }

  useEffect(() => {
    const status = BOOKING_STATUS_TRANSALITONS[booking.marking];
    productAnalytics.track("bookings__booking_detail_view", { status, bookingRef: booking.bookingReference });
  }, [booking]);

  return (
    <ScrollView
      ref={page}
      testID={testIds.bookingDetails.page}
      // Its sheets have fields, and a tap on their buttons counts while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      // The card's extras come late.
      {...scrolling}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View onLayout={onHeadLayout} style={styles.head}>
        <View style={styles.pills}>
          {!!bookingReference && (
            <View style={styles.reference}>
              <DSText typo="captionMedium_focus">
                {formatMessage({ id: "account.booking.bookingReference" }, { ref: bookingReference })}
              </DSText>
            </View>
          )}
          <DSBookingStatus booking={booking} />
        </View>
        {isBookingReplaced(booking) && (
          <InformationBanner
            variant="info"
            title={formatMessage({ id: "reservation.replaced.title" })}
            description={describeReplacement(booking, isLoggedIn)}
          />
        )}
        {hotel?.countryCode === "SG" && (
          <InformationBanner
            title={formatMessage({ id: "common.notice-title" })}
            description={formatMessage({ id: "reinssurrance.required-id" })}
          />
        )}
        <BookingPart booking={booking}>
          <MainCard
            booking={booking}
            offerType={offerType}
            onOpenHotel={
              hotel?.slug
                ? () =>
                    openHotel({ slug: hotel.slug, checkinDate: getDefaultCheckinDate(timeBeforeTomorrow) })
                : undefined
            }
          >
            <BookingRows booking={booking} offerType={offerType} onCancel={cancellation.open} />
          </MainCard>
        </BookingPart>
      </View>
      {isWhole && (
        <>
          {duration !== null && !!arrivalTime && offer.timeslot && (
            <BookingPart booking={booking}>
              <SlidingStayCheckout
                timeslot={offer.timeslot}
                duration={duration}
                arrivalTime={arrivalTime}
                showError={false}
              />
            </BookingPart>
          )}
          <BookingPart booking={booking}>
            <Breakdown booking={booking} displayLocation="reservationDetail" offerType={offerType} />
          </BookingPart>
          {!booking.isPassed && booking.isActive && (
            <View style={styles.buttons}>
              <ResendButton booking={booking} />
              <AddToCalendarButton booking={booking} />
            </View>
          )}
          {hotel && (
            <BookingPart booking={booking}>
              <HotelAddress hotel={hotel} phoneNumber={readSupportPhone()} />
            </BookingPart>
          )}
        </>
      )}
      <BookingPart booking={booking}>
        <CancelSlider
          isVisible={cancellation.isOpen}
          booking={booking}
          onCancel={cancellation.close}
          onClose={finishCancellation}
        />
      </BookingPart>
    </ScrollView>
  );
}

function reportCancellation(booking: TunnelBookingDTO): void {
  productAnalytics.track("bookings__booking_detail__cancel_booking_button_click", {
    bookingRef: booking.bookingReference,
  });
  void createTaggingPlan().sendCancelledTag(booking);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { gap: 24, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  head: { gap: 24 },
  buttons: { gap: 16 },
  pills: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  reference: {
    // With its border as high as the state beside it.
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.full,
  },
});
