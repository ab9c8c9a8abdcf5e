import { useLocalSearchParams } from "expo-router";
import { StyleSheet, View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import { useLastFailure, useReloadOnReturn } from "@/hooks";
import { useDetailBooking } from "@/queries";

import { BookingDetails } from "./BookingDetails";

/** A type, since the router takes no interface. */
// eslint-disable-next-line @typescript-eslint/consistent-type-definitions
type ReservationDetailsRouteParams = { bookingUuid?: string; isCancel?: string };

export function ReservationDetailsScreen() {
  const { bookingUuid = "", isCancel } = useLocalSearchParams<ReservationDetailsRouteParams>();
  return (
    <ReservationDetails
      key={bookingUuid}
      bookingUuid={bookingUuid}
      beginsWithCancellation={isCancel === "true"}
    />
  );
}

interface ReservationDetailsProps {
  bookingUuid: string;
  beginsWithCancellation: boolean;
}

function ReservationDetails({ bookingUuid, beginsWithCancellation }: ReservationDetailsProps) {
  const query = useDetailBooking(
    { bookingUUID: bookingUuid },
    {
      enabled: bookingUuid !== "",
      // A link to the booking in front opens its page anew: often there is news of it.
      refetchOnMount: true,
      meta: { errorMessage: "Failed to fetch booking detail" },
    },
  );
  // However short the guest was away: it may have been answered, paid, moved or cancelled elsewhere.
  useReloadOnReturn(query, 0);
  const { data, error, isFetching, refetch } = query;
  const failure = useLastFailure(error);

  if (data) {
    return <BookingDetails booking={data.booking} beginsWithCancellation={beginsWithCancellation} />;
  }
  if (failure || !bookingUuid) {
    return (
      <FailurePage
        error={failure}
        isRetrying={isFetching}
        onRetry={bookingUuid ? () => void refetch({ cancelRefetch: false }) : undefined}
      />
    );
  }
  return (
    <View style={styles.loader}>
      <DotLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.pureCloud },
});
