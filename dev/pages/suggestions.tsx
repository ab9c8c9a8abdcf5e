/*
 * Lets a developer try the search suggestions and the search history together. Typed text goes to
 * the autocomplete hook, whose places and hotels are drawn as links. Pressing one reshapes it into
 * a history entry, and the history hook's list is drawn below, where a press takes the entry out
 * again.
 */
import { StyleSheet, TextInput } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { removeBoldTags } from "@/i18n/html";
import { useSearchAutocomplete } from "@/services/search/useSearchAutocomplete";
import { useSearchHistory } from "@/services/search/useSearchHistory";

import { Example } from "../kit/Example";

export const title = "Suggestions and history";

/** A plain field; its suggestions come from the local back end, and pressing one adds it to the history. */
export default function SuggestionsPage() {
  // As long as searchResult is unset, the page shows "None"; a result with two empty lists shows
  // neither links nor that text.
  const { searchTerm, setSearchTerm, searchResult } = useSearchAutocomplete();
  // Entries are removed by place_name, so the name must be passed exactly as stored. Places are
  // stored without bold tags but hotels with them, which is why the tags are stripped for the
  // label alone and not for removal.
  const { searchHistory, addHistoryItem, removeFromHistory } = useSearchHistory();
  // Hotels need more reshaping than places: `lon` becomes `lng`, and the URL loses its first two
  // parts between slashes. A path such as /en/hotel/x splits into an empty part, en, hotel and x,
  // and is kept as hotel/x.
  return (
    <>
      <TextInput
        value={searchTerm}
        onChangeText={setSearchTerm}
        placeholder="Destination"
        aria-label="Destination"
        style={styles.field}
      />
      <Example title="Suggestions">
        {searchResult?.other.map((place) => (
          <DSLink
            key={place.geohash}
            label={`${removeBoldTags(place.place_name)}, ${place.location ?? "no region"}`}
            onPress={() =>
              addHistoryItem({
                type: place.type,
                place_name: removeBoldTags(place.place_name) ?? "",
                location: place.location,
                position: place.position,
                placeId: place.geohash,
              })
            }
          />
        ))}
        {searchResult?.hotels.map((hotel) => (
          <DSLink
            key={hotel.hotelId}
            label={removeBoldTags(hotel.name) ?? ""}
            icon="hotel"
            onPress={() =>
              addHistoryItem({
                type: "hotel",
                place_name: hotel.name,
                location: { lat: hotel._geoloc.lat, lng: hotel._geoloc.lon },
                url: hotel.url.split("/").slice(2).join("/"),
                hotelId: hotel.hotelId,
              })
            }
          />
        ))}
        {!searchResult && <DSText typo="body4_neutral">None</DSText>}
      </Example>
      <Example title="History: press an entry to remove it">
        {searchHistory.map((entry) => (
          <DSLink
            key={entry.hotelId ?? entry.placeId ?? entry.place_name}
            label={removeBoldTags(entry.place_name) ?? ""}
            icon="close"
            onPress={() => removeFromHistory(entry.place_name)}
          />
        ))}
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  field: { padding: 12, borderWidth: 1, borderRadius: 10, borderColor: colors.shadowBlack20, fontSize: 16 },
});
