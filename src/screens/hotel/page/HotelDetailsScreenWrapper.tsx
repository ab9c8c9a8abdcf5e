import { useFocusEffect, useLocalSearchParams, useNavigation } from "expo-router";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { logHotelPageBack } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { useSteadyFeatures } from "@/analytics/experiments/useSteadyFeatures";
import { DSButton } from "@/design-system/buttons/DSButton";
import { ReachableView } from "@/design-system/modals/ReachableView";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { colors } from "@/design-system/theme/tokens";
import { useDeviceBack } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { closeScreen, closeScreenOnce } from "@/services/navigation/closeScreen";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import type { HotelRouteParams } from "../hotelRouteParams";
import { HotelStoreProvider, useHotelStore } from "../store/HotelStoreProvider";
import { useHotelAPI } from "../store/useHotelAPI";
import { SectionHeadings } from "../tabs/SectionHeadings";
import { HotelDetailsScreen } from "./HotelDetailsScreen";
import { HotelDetailsSkeleton } from "./HotelDetailsSkeleton";
import { useCheckinDate } from "./useCheckinDate";

/** The page of the route's hotel; another hotel under the same route is another page. */
export function HotelDetailsScreenWrapper() {
  const { slug } = useLocalSearchParams<HotelRouteParams>();
  return (
    <HotelStoreProvider key={slug}>
      <SectionHeadings>
        <HotelPage slug={slug} />
      </SectionHeadings>
    </HotelStoreProvider>
  );
}

/** The skeleton covers the page until its first photo is there, but no longer than this. */
const PHOTO_WAIT_MS = 4000;

function HotelPage({ slug }: { slug: string }) {
  const navigation = useNavigation();
  const params = useLocalSearchParams<HotelRouteParams>();
  const [checkinDate, setCheckinDate] = useCheckinDate();
  const { hotel, canRemoveSkeleton, failure } = useHotelAPI(slug);
  const [isContentReady, setIsContentReady] = useState(false);
  const showContent = useCallback(() => setIsContentReady(true), []);

  // Nothing else tells guests who hear a phone that the page has taken the place of the waiting sign.
  useSpoken(isContentReady && hotel?.name, "polite");
  useEffect(() => trackKameleoon(GOALS_IDS.HOTEL_PAGE_VIEW), []);
  useSteadyFeatures(useHotelStore((state) => state.isInUse));
  useLeaveOnFailure(failure);
  useEffect(() => {
    if (!canRemoveSkeleton) return;
    const timer = setTimeout(showContent, PHOTO_WAIT_MS);
    return () => clearTimeout(timer);
  }, [canRemoveSkeleton, showContent]);

  function goBack() {
    if (navigation.isFocused()) logHotelPageBack();
    closeScreenOnce(navigation);
  }
  useDeviceBack(goBack);

  return (
    <View style={styles.page}>
      {canRemoveSkeleton && hotel && (
        <ReachableView isReachable={isContentReady}>
          <HotelDetailsScreen
            hotel={hotel}
            params={{ ...params, checkinDate }}
            onChangeDate={setCheckinDate}
            onBack={goBack}
            onContentReady={showContent}
          />
        </ReachableView>
      )}
      {!isContentReady && <LoadingPage onBack={goBack} />}
    </View>
  );
}

/** On a slow line the guest can leave. */
function LoadingPage({ onBack }: { onBack: () => void }) {
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  return (
    <View style={styles.loading}>
      <HotelDetailsSkeleton />
      <DSButton
        icon="chevron-left"
        variant="shadow"
        size="small"
        aria-label={formatMessage({ id: "common.back" })}
        onPress={onBack}
        style={[styles.back, { top: top + 15 }]}
      />
    </View>
  );
}

/** A page with nothing to show says why and leaves, once the guest is there to see it. */
function useLeaveOnFailure(failure: unknown): void {
  useFocusEffect(
    useCallback(() => {
      if (!failure) return;
      tellGeneralFailure(failure);
      closeScreen();
    }, [failure]),
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  loading: { ...StyleSheet.absoluteFill, zIndex: 4, backgroundColor: colors.pureCloud },
  back: { position: "absolute", left: 20 },
});
