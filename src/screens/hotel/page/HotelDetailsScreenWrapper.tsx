import { useFocusEffect, useLocalSearchParams } from "expo-router";
import { useCallback, useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { openModal } from "@/design-system/modals/modalStack";
import { colors } from "@/design-system/theme/tokens";
import { intlShape } from "@/i18n/intl";
import { closeScreen } from "@/services/navigation/closeScreen";

import type { HotelRouteParams } from "../hotelRouteParams";
import { HotelStoreProvider } from "../store/HotelStoreProvider";
import { useHotelAPI } from "../store/useHotelAPI";
import { HotelDetailsScreen } from "./HotelDetailsScreen";
import { useCheckinDate } from "./useCheckinDate";

/** The page of the route's hotel; another hotel under the same route is another page. */
export function HotelDetailsScreenWrapper() {
  const { slug } = useLocalSearchParams<HotelRouteParams>();
  return (
    <HotelStoreProvider key={slug}>
      <HotelPage slug={slug} />
    </HotelStoreProvider>
  );
}

function HotelPage({ slug }: { slug: string }) {
  const { hotel, canRemoveSkeleton, hasFailed } = useHotelAPI(slug);
  const [checkinDate, setCheckinDate] = useCheckinDate();
  useLeaveOnFailure(hasFailed);
  useEffect(() => trackKameleoon(GOALS_IDS.HOTEL_PAGE_VIEW), []);

  return (
    <View style={styles.page}>
      {canRemoveSkeleton && hotel && (
        <HotelDetailsScreen hotel={hotel} checkinDate={checkinDate} onChangeDate={setCheckinDate} />
      )}
    </View>
  );
}

/** A page with nothing to show says so and leaves, once the guest is there to see it. */
function useLeaveOnFailure(hasFailed: boolean): void {
  useFocusEffect(
    useCallback(() => {
      if (!hasFailed) return;
      openModal("DSModal", {
        title: intlShape.formatMessage({ id: "common.message.error.occurred" }),
        buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
      });
      closeScreen();
    }, [hasFailed]),
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.pureCloud } });
