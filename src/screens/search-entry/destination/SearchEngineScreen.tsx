import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";
import { useAroundMe, useSearchAutocomplete, useSearchHistory } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { getCurrentSearch } from "@/services/search/currentSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { withPendingFilter } from "@/services/search/homeFilters";
import { useHomePendingFiltersStore } from "@/stores/useHomePendingFiltersStore";
import { useMapPOI } from "@/stores/useMapPOI";

import { BackRow } from "../BackRow";
import { returnToResults } from "../returnToResults";
import { useLeaveOnce } from "../useLeaveOnce";
import { DestinationList } from "./DestinationList";
import { DSSearchInput } from "./DSSearchInput";
import { openChosenHotel } from "./openChosenHotel";
import { withPlace, type PlaceChoice, type Suggested } from "./placeChoice";
import { rememberPlace } from "./rememberPlace";
import { sendEngineSearch } from "./sendEngineSearch";

/** Where to search: the choice of a place leads back to its results, that of a hotel to its page. */
export function SearchEngineScreen() {
  const { formatMessage } = useIntl();
  const { top, bottom } = useSafeAreaInsets();
  const search = useSearchAutocomplete();
  const { addHistoryItem } = useSearchHistory();
  const leaveOnce = useLeaveOnce();
  const aroundMe = useAroundMe(({ latitude, longitude }) =>
    searchPlace(
      { name: "", centroid: [latitude, longitude] },
      { name: "around_me::search_engine", type: "around_me", index: 0 },
    ),
  );

  function searchPlace(choice: PlaceChoice, suggestion?: Suggested) {
    leaveOnce(() => {
      const { pendingFilters } = useHomePendingFiltersStore.getState();
      const next = withPendingFilter(withPlace(getCurrentSearch(), choice), pendingFilters);
      returnToResults(choice.placeSlug ? "destination_change" : "navigation", next, () => {
        rememberPlace(choice, addHistoryItem);
        if (pendingFilters) switchFlagsOff();
        useMapPOI.getState().setPoi(choice.poi);
        if (!suggestion) return;
        sendEngineSearch({
          search_term: suggestion.name,
          selected_suggestion_type: suggestion.type,
          selected_date: next.checkinDate ?? "",
          suggestion_index: suggestion.index,
          query: search.searchTerm,
        });
      });
    });
  }

  return (
    <KeyboardAvoidingView style={[styles.screen, { paddingTop: top }]}>
      <BackRow title={formatMessage({ id: "common.autocomplete.title" })} />
      <View style={styles.field}>
        <DSSearchInput
          value={search.searchTerm}
          onChangeText={(text) => {
            aroundMe.forget();
            search.setSearchTerm(text);
          }}
          onSubmit={search.lookUp}
          placeholder={formatMessage({ id: "common.searchbar.autocomplete.placeholder" })}
        />
      </View>
      <DestinationList
        search={search}
        aroundMe={aroundMe}
        onChoosePlace={searchPlace}
        onChooseHotel={(hotel, suggestion) =>
          leaveOnce(() => openChosenHotel(hotel, suggestion, { query: search.searchTerm, addHistoryItem }))
        }
      />
      <View style={{ height: bottom }} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pureCloud },
  field: { paddingHorizontal: 20, paddingBottom: 8 },
});
