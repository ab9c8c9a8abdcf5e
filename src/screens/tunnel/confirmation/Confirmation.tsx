import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { InformationBanner } from "@/components/InformationBanner";
import { ScrollPage } from "@/components/pages/ScrollPage";
import { isAwaitingHotel } from "@/constants/bookingMarkings";
import { DSText } from "@/design-system/text/DSText";
import { asWords } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

import { TunnelHeader } from "../TunnelHeader";
import { BackToHotel } from "./BackToHotel";
import { BookingSummary } from "./BookingSummary";
import { ConfirmationActions } from "./ConfirmationActions";
import { ConfirmationPicture } from "./ConfirmationPicture";
import { BookingNumber, ConfirmationTitle } from "./ConfirmationTitle";
import { Help } from "./Help";
import { Reinsurance } from "./Reinsurance";
import { SpecialRequests } from "./SpecialRequests";
import { CustomerSurvey } from "./survey/CustomerSurvey";
import { useArrival } from "./useArrival";

interface ConfirmationProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  isChangeOfDate: boolean;
}

/** The booking is made: its number, what was booked, and what can be done next. */
export function Confirmation({ booking, offerType, isChangeOfDate }: ConfirmationProps) {
  const { formatMessage, formatRich } = useIntl();
  const { bottom } = useSafeAreaInsets();
  useArrival(booking, isChangeOfDate);
  const { hotel, customer } = booking;
  const isOnRequest = isAwaitingHotel(booking);

  return (
    <ScrollPage isBehindStatusBar>
      <TunnelHeader isInConfirmation />
      <View style={[styles.content, { paddingBottom: bottom + 32 }]}>
        <View style={styles.head}>
          <ConfirmationPicture isOnRequest={isOnRequest} />
          <ConfirmationTitle isOnRequest={isOnRequest} />
          <BookingNumber reference={booking.bookingReference} />
          {isOnRequest && (
            <DSText typo="body3_neutral" style={styles.centred}>
              {formatMessage({ id: "tunnel.confirmation.confirmAvailabilityRequest.text" })}
            </DSText>
          )}
          {!isOnRequest && !!customer?.email && (
            <DSText typo="body3_neutral" style={styles.centred}>
              {formatRich(
                { id: "tunnel.confirmation.confirm.text" },
                { email: customer.email, styled: asWords },
              )}
            </DSText>
          )}
          {hotel.countryCode === "SG" && (
            <InformationBanner
              title={formatMessage({ id: "common.notice-title" })}
              description={formatMessage({ id: "reinssurrance.required-id" })}
            />
          )}
        </View>
        <CustomerSurvey booking={booking} />
        <BookingSummary booking={booking} offerType={offerType} />
        <SpecialRequests booking={booking} />
        <Help />
        <ConfirmationActions booking={booking} />
        <Reinsurance booking={booking} />
        <BackToHotel slug={hotel.slug} checkinDate={booking.checkinDate?.slice(0, 10)} />
      </View>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 32, paddingHorizontal: 20 },
  head: { alignItems: "center", gap: 12 },
  centred: { textAlign: "center" },
});
