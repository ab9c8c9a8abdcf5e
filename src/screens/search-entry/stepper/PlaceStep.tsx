import { Keyboard, StyleSheet, View } from "react-native";

import { useSearchHistory, type useSearchAutocomplete } from "@/hooks";
import type { AroundMe } from "@/hooks/useAroundMe";
import { useIntl } from "@/i18n/intl";

import { DestinationList } from "../destination/DestinationList";
import { DSSearchInput } from "../destination/DSSearchInput";
import { openChosenHotel } from "../destination/openChosenHotel";
import type { PlaceChoice } from "../destination/placeChoice";
import { rememberPlace } from "../destination/rememberPlace";
import { useLeaveOnce } from "../useLeaveOnce";

interface PlaceStepProps {
  search: ReturnType<typeof useSearchAutocomplete>;
  aroundMe: AroundMe;
  isSearchFocused: boolean;
  setSearchFocused: (isFocused: boolean) => void;
  onChoosePlace: (place: PlaceChoice) => void;
  day?: string;
  /** Amenities that the stay must include. */
  groupIds: number[];
}

/** Where to search. A hotel leads to its page at once. */
export function PlaceStep({
  search,
  aroundMe,
  isSearchFocused,
  setSearchFocused,
  onChoosePlace,
  day,
  groupIds,
}: PlaceStepProps) {
  const { formatMessage } = useIntl();
  const { addHistoryItem } = useSearchHistory();
  const leaveOnce = useLeaveOnce();
  return (
    <View style={styles.step}>
      <View style={styles.field}>
        <DSSearchInput
          value={search.searchTerm}
          onChangeText={(text) => {
            aroundMe.forget();
            search.setSearchTerm(text);
          }}
          onSubmit={search.lookUp}
          placeholder={formatMessage({ id: "common.searchbar.autocomplete.placeholder" })}
          autoFocus={false}
          isSearchFocused={isSearchFocused}
          onFocus={() => setSearchFocused(true)}
          handleResetFocus={() => {
            Keyboard.dismiss();
            setSearchFocused(false);
          }}
        />
      </View>
      <DestinationList
        search={search}
        aroundMe={aroundMe}
        onChoosePlace={(place) => {
          rememberPlace(place, addHistoryItem);
          onChoosePlace(place);
        }}
        onChooseHotel={(hotel, suggestion) =>
          leaveOnce(() =>
            openChosenHotel(hotel, suggestion, { query: search.searchTerm, addHistoryItem, day, groupIds }),
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 }, field: { paddingHorizontal: 16, paddingTop: 4 } });
