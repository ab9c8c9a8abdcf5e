import { StyleSheet, View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSText } from "@/design-system/text/DSText";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";
import type { UserBookings } from "@/queries";

import type { ListState } from "./listState";
import { NoBookingResult } from "./NoBookingResult";

interface BookingListHeadProps {
  period: "future" | "past";
  list: UserBookings;
  state: ListState;
}

/** The title of a list, or what it says while it has nothing to show. */
export function BookingListHead({ period, list, state }: BookingListHeadProps) {
  const retry = () => void list.refetch();
  if (state === "loading") {
    return (
      <View style={styles.loader}>
        <DotLoader />
      </View>
    );
  }
  if (period === "future" && state !== "shown") {
    return (
      <NoBookingResult
        isCompact
        failure={state === "failed" ? { error: list.error, onRetry: retry } : undefined}
      />
    );
  }
  if (state === "empty") return null;
  return (
    <>
      <Title id={TITLES[period]} />
      {state === "failed" && <FailurePage isPart error={list.error} onRetry={retry} />}
    </>
  );
}

const TITLES = {
  future: "account.myBookings.title.futureBooking",
  past: "account.bookings.title.bookings.history",
} as const;

function Title({ id }: { id: string }) {
  const { formatMessage, locale } = useIntl();
  return (
    <DSText typo="title3" role="heading" aria-level={2} style={styles.title}>
      {toCapitals(formatMessage({ id }), locale)}
    </DSText>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: "center", paddingVertical: 40 },
  title: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 4 },
});
