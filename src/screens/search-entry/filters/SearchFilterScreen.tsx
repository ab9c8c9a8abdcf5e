import { useDeferredValue, useEffect, useState } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { colors } from "@/design-system/theme/tokens";
import { useNoSwipeBack, useScoring } from "@/hooks";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { useAmenitiesAccessIncludedGroups } from "@/queries";
import { getCurrentSearch, withOpenDay } from "@/services/search/currentSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { returnToResults } from "../returnToResults";
import { useLeaveOnce } from "../useLeaveOnce";
import { ApplyButton } from "./ApplyButton";
import { clearDraft, createDraft, DraftContext, finishDraft, moveDraft, toIds } from "./draft";
import { FilterAddons } from "./FilterAddons";
import { FilterHotelAmenities, FilterRoomAmenities } from "./FilterAmenities";
import { FilterBookingOptions } from "./FilterBookingOptions";
import { FilterGroupAmenities } from "./FilterGroupAmenities";
import { FilterGuests } from "./FilterGuests";
import { FilterHeader } from "./FilterHeader";
import { FilterLumivale } from "./FilterLumivale";
import { FilterPriceSlider } from "./FilterPriceSlider";
import { FilterStars } from "./FilterStars";
import { FilterSuperFilters } from "./FilterSuperFilters";
import { handleScoringActions } from "./handleScoringActions";
import { getVisibleAmenitiesAccessIncludedGroups } from "./includedGroups";
import { getOfferedIds } from "./offeredIds";
import { FilterDurationSelect, FilterHourSelect, FilterSortSelect } from "./selects";
import { useAmenitiesIncludedSectionViewTracking } from "./useAmenitiesIncludedSectionViewTracking";
import { useResultFacets } from "./useResultFacets";
import { useRoomAboveKeyboard } from "./useRoomAboveKeyboard";

/** Narrows the search down. The guest works on a draft, which becomes the search when it is applied. */
export function SearchFilterScreen() {
  const [search] = useState(getCurrentSearch);
  const [draft] = useState(() => createDraft(search));
  useEffect(() => {
    const follow = () => moveDraft(draft, useSearchParamStore.getState().searchParams);
    // The map may have named its area since the draft was made.
    follow();
    return useSearchParamStore.subscribe(follow);
  }, [draft]);
  const { facets, failure } = useResultFacets(search);
  const leaveOnce = useLeaveOnce();
  const { data: includedGroups = [] } = useAmenitiesAccessIncludedGroups();
  const includedIds = getOfferedIds(facets, "amenitiesAccessIncludedGroupIds") ?? [];
  const tracking = useAmenitiesIncludedSectionViewTracking(() => {
    const chosen = toIds(draft.getState().params.amenitiesAccessIncludedGroupIds);
    const shown = getVisibleAmenitiesAccessIncludedGroups(includedGroups, includedIds, chosen);
    return { group_ids: shown.map(({ id }) => id), selected_group_ids: chosen };
  });
  const { list, followHeight, setFieldInUse } = useRoomAboveKeyboard();
  const [isKnobHeld, setKnobHeld] = useState(false);
  // What lies below the window's edge is drawn while the screen already slides in.
  const isWhole = useDeferredValue(true, false);
  useNoSwipeBack();

  function apply() {
    leaveOnce(() => {
      const next = withOpenDay(finishDraft(draft.getState()));
      handleScoringActions(next, useScoring.getState().markScoringActionAsDone);
      returnToResults("apply_filters", next);
    });
  }

  return (
    <DraftContext value={draft}>
      <KeyboardAvoidingView style={styles.screen}>
        <FilterHeader
          onReset={() => {
            clearDraft(draft);
            switchFlagsOff();
          }}
        />
        <ScrollView
          ref={list}
          scrollEnabled={!isKnobHeld}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onLayout={(event) => {
            followHeight(event);
            tracking.onScrollViewLayout(event);
          }}
          onScroll={tracking.onScroll}
          contentContainerStyle={styles.sections}
        >
          <FilterSortSelect />
          <FilterBookingOptions />
          <FilterGuests />
          <FilterHourSelect name="checkinTime" />
          <FilterHourSelect name="checkoutTime" />
          <FilterDurationSelect />
          <FilterPriceSlider
            setFieldInUse={setFieldInUse}
            // iPhones scroll the list under a knob that is dragged with a slant; elsewhere the knob keeps the finger.
            onHold={Platform.OS === "ios" ? setKnobHeld : undefined}
          />
          {isWhole && (
            <>
              <FilterStars />
              {failure && <FailurePage isPart {...failure} />}
              <FilterSuperFilters offeredIds={getOfferedIds(facets, "superFilters") ?? []} />
              <FilterGroupAmenities offeredIds={includedIds} onLayout={tracking.onSectionLayout} />
              <FilterHotelAmenities offeredIds={getOfferedIds(facets, "equipments") ?? []} />
              <FilterRoomAmenities offeredIds={getOfferedIds(facets, "assetEquipments") ?? []} />
              <FilterAddons offeredIds={getOfferedIds(facets, "addons")} />
              <FilterLumivale />
            </>
          )}
        </ScrollView>
        <ApplyButton onPress={apply} />
      </KeyboardAvoidingView>
    </DraftContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pureCloud },
  sections: { paddingTop: 24, paddingBottom: 40 },
});
