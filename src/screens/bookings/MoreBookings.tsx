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

  return (
    <View style={styles.foot}>
      {isAsked || list.isFetchingNextPage ? (
        <DotLoader />
      ) : (
        <>
          <FormError text={failure} />
          <DSLink
            role="button"
            size="large"
            label={failure ? "search.serverError.retry" : "common.seeMore"}
            disabled={isLocked}
            onPress={() => void loadMore()}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 48, alignItems: "center", justifyContent: "center", gap: 12 },
});
