import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { FormError } from "@/components/account-forms/FormError";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSLink } from "@/design-system/display/DSLink";
import { describeFailure } from "@/errors/describeFailure";
import type { UserBookings } from "@/queries";

interface MoreBookingsProps {
  list: UserBookings;
  /** While the other list grows. */
  isLocked: boolean;
}

/** Under a list that goes on. */
export function MoreBookings({ list, isLocked }: MoreBookingsProps) {
  // A renewal of the list may have to end first.
  const [isAsked, setAsked] = useState(false);
  if (!list.hasNextPage) return null;
  const failure = list.isFetchNextPageError ? describeFailure(list.error).brief : undefined;

  async function loadMore() {
    setAsked(true);
    await list.loadMore();
    setAsked(false);
  }

  const isLoading = isAsked || list.isFetchingNextPage;
  const onPress = () => void loadMore();
  if (failure && !isLoading) {
    return (
      <View style={styles.failure}>
        <FormError text={failure} />
        <DSLink
          role="button"
          label="search.serverError.retry"
          isUnderlined
          disabled={isLocked}
          onPress={onPress}
        />
      </View>
    );
  }
  return (
    <View style={styles.foot}>
      {isLoading ? (
        <DotLoader />
      ) : (
        <DSLink role="button" size="large" label="common.seeMore" disabled={isLocked} onPress={onPress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 48, alignItems: "center", justifyContent: "center" },
  failure: { gap: 8, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
});
