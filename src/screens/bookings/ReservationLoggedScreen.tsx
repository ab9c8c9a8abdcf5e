import { useState } from "react";
import { RefreshControl, SectionList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DotLoader } from "@/design-system/display/DotLoader";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { colors } from "@/design-system/theme/tokens";
import { useOnNewDay, useOnReturn } from "@/hooks";
import { useUserBookings, type UserBookings } from "@/queries";
import { listBookings } from "@/queries/useUserBookings";
import { BookingPart } from "@/screens/BookingPart";

import { BookingCard } from "./BookingCard";
import { BookingListHead } from "./BookingListHead";
import { getListState, getPageState } from "./listState";
import { MoreBookings } from "./MoreBookings";
import { NoBookingResult } from "./NoBookingResult";
import { removeBooking } from "./removeBooking";
import { RenewalFailure } from "./RenewalFailure";
import { useOpenBooking } from "./useOpenBooking";

/** The stays ahead, then those of the past. Each list loads, fails and grows by itself. */
export function ReservationLoggedScreen() {
  const { top } = useSafeAreaInsets();
  const openBooking = useOpenBooking();
  const [removedUuids, setRemovedUuids] = useState<readonly string[]>([]);
  const [isRefreshing, setRefreshing] = useState(false);
  const future = useUserBookings("future");
  const past = useUserBookings("past");

  const toSection = (period: "future" | "past", list: UserBookings) => {
    const data = (list.bookings ?? []).filter(({ bookingUuid }) => !removedUuids.includes(bookingUuid));
    return { key: period, list, data, state: getListState(list, data.length) };
  };
  const sections = [toSection("future", future), toSection("past", past)] as const;
  const pageState = getPageState(sections[0].state, sections[1].state);

  /** A load under way is as good as a new one. */
  const renew = () =>
    Promise.all([future.refetch({ cancelRefetch: false }), past.refetch({ cancelRefetch: false })]);
  // The tab stays open for days.
  useOnReturn(() => void renew());
  useOnNewDay(() => void renew());

  async function refresh() {
    setRefreshing(true);
    await renew();
    setRefreshing(false);
  }

  async function remove(bookingUuid: string) {
    await removeBooking(bookingUuid, async () => {
      const { data } = await past.refetch({ throwOnError: true });
      return listBookings(data!.pages);
    });
    setRemovedUuids((uuids) => [...uuids, bookingUuid]);
    void future.refetch();
    void past.refetch();
  }

  function withoutLists() {
    if (pageState === "loading") {
      return (
        <View style={styles.loader}>
          <DotLoader />
        </View>
      );
    }
    const failure = { error: future.error, onRetry: () => void renew() };
    return <NoBookingResult failure={pageState === "failed" ? failure : undefined} />;
  }

  return (
    <SectionList
      sections={pageState === "lists" ? sections : []}
      keyExtractor={({ bookingUuid }) => bookingUuid}
      renderItem={({ item, section }) => (
        <View style={styles.cell}>
          <BookingPart booking={item}>
            <BookingCard
              booking={item}
              isPast={section.key === "past"}
              onOpen={openBooking}
              onRemove={remove}
            />
          </BookingPart>
        </View>
      )}
      renderSectionHeader={({ section: { key, list, state } }) => (
        <BookingListHead period={key} list={list} state={state} />
      )}
      renderSectionFooter={({ section: { list, state } }) =>
        state === "shown" ? (
          <MoreBookings list={list} isLocked={future.isFetchingNextPage || past.isFetchingNextPage} />
        ) : null
      }
      ListHeaderComponent={
        <>
          <SectionScreenHeader icon="booking" titleKey="common.myBookings" />
          <RenewalFailure lists={[future, past]} onRetry={() => void renew()} />
        </>
      }
      ListEmptyComponent={withoutLists()}
      stickySectionHeadersEnabled={false}
      // A card takes some milliseconds: ten at a time would hold up the finger that scrolls.
      maxToRenderPerBatch={4}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} progressViewOffset={top} onRefresh={() => void refresh()} />
      }
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { flexGrow: 1, paddingBottom: 24 },
  cell: { paddingVertical: 10, paddingHorizontal: 20 },
  loader: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});
