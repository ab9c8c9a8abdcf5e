import { Redirect, useLocalSearchParams } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { ParentOfferType } from "@/api/schemas/enums";
import { isBookingCancelled } from "@/constants/bookingMarkings";
import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import { useDeviceBack } from "@/hooks";
import { queryClient, useTunnelBooking } from "@/queries";
import { bookingsKey } from "@/queries/bookingsKey";
import { ScreenBoundary } from "@/screens/ScreenBoundary";
import { endAbandonedCartActivity } from "@/services/abandoned-cart/cartActivity";

import { BookingNotLoaded } from "./BookingNotLoaded";
import { Confirmation } from "./Confirmation";
import { useLeaveToTabs } from "./useLeaveToTabs";

/** A type, since the router takes no interface. */
// eslint-disable-next-line @typescript-eslint/consistent-type-definitions
type ConfirmRouteParams = {
  bookingUuid?: string;
  offerType?: string;
  /** "true" after a change of date: the booking was bought before. */
  shouldSkipReviewPrompt?: string;
};

export function ConfirmScreen() {
  const { bookingUuid = "", offerType, shouldSkipReviewPrompt } = useLocalSearchParams<ConfirmRouteParams>();
  const isLumivale = offerType === ParentOfferType.LUMIVALE;
  return (
    <ConfirmedBooking
      key={bookingUuid}
      bookingUuid={bookingUuid}
      offerType={isLumivale ? ParentOfferType.LUMIVALE : ParentOfferType.ZELMOR}
      isChangeOfDate={shouldSkipReviewPrompt === "true"}
    />
  );
}

interface ConfirmedBookingProps {
  bookingUuid: string;
  offerType: ParentOfferType;
  isChangeOfDate: boolean;
}

/** Every arrival reads the booking from the server: what the checkout knew of it is older than its payment. */
function ConfirmedBooking({ bookingUuid, offerType, isChangeOfDate }: ConfirmedBookingProps) {
  const query = useTunnelBooking(
    { bookingUUID: bookingUuid },
    {
      staleTime: 0,
      gcTime: 0,
      refetchOnMount: "always",
      enabled: bookingUuid !== "",
      meta: { errorMessage: "Error while loading the confirmed booking" },
    },
  );
  const { data: booking, error, isFetching, refetch } = query;
  // The message stays while the guest tries again.
  const [failure, setFailure] = useState<unknown>();
  if (error && error !== failure) setFailure(error);
  useDeviceBack(useLeaveToTabs());

  useEffect(() => {
    void queryClient.invalidateQueries({ queryKey: bookingsKey });
    void endAbandonedCartActivity();
  }, []);

  if (booking && isBookingCancelled(booking)) {
    // Nothing is confirmed any more: the booking's own page says how it stands.
    return <Redirect href={{ pathname: "/reservation/details", params: { bookingUuid } }} />;
  }
  const notLoaded = (
    <BookingNotLoaded
      bookingUuid={bookingUuid}
      error={failure}
      isRetrying={isFetching}
      onRetry={bookingUuid ? () => void refetch() : undefined}
    />
  );
  if (booking) {
    return (
      <ScreenBoundary params={booking} fallback={notLoaded}>
        <Confirmation booking={booking} offerType={offerType} isChangeOfDate={isChangeOfDate} />
      </ScreenBoundary>
    );
  }
  if (failure || !bookingUuid) return notLoaded;
  return (
    <View style={styles.loader}>
      <DotLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.pureCloud },
});
