import { StyleSheet, View } from "react-native";

import { FormError } from "@/components/account-forms/FormError";
import { DSLink } from "@/design-system/display/DSLink";
import { describeFailure } from "@/errors/describeFailure";
import type { UserBookings } from "@/queries";

interface RenewalFailureProps {
  lists: readonly UserBookings[];
  onRetry: () => void;
}

/** What is shown stays when it can't be renewed, but it may be out of date. */
export function RenewalFailure({ lists, onRetry }: RenewalFailureProps) {
  const failed = lists.find(({ bookings, error, isFetchNextPageError }) => {
    return bookings && error && !isFetchNextPageError;
  });
  if (!failed) return null;
  return (
    <View style={styles.notice}>
      <FormError text={describeFailure(failed.error).brief} />
      <DSLink
        role="button"
        label="search.serverError.retry"
        isUnderlined
        disabled={lists.some(({ isFetching }) => isFetching)}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 8, paddingHorizontal: 20, paddingBottom: 20 } });
