import type { AutocompleteHotel, AutocompletePlace } from "@/api/schemas/places";
import { testIds } from "@/design-system/testIds";
import { removeBoldTags } from "@/i18n/html";

import { DestinationRow } from "./DestinationRow";
import { getAutocompleteIconName, shortenAddress } from "./rowTexts";
import { SearchPlaceName } from "./SearchPlaceName";

interface SearchResultItemProps {
  item: AutocompletePlace | AutocompleteHotel;
  /** What the guest typed. */
  searchValue: string;
  onPress: () => void;
}

/** A suggested place or hotel. */
export function SearchResultItem({ item, searchValue, onPress }: SearchResultItemProps) {
  const isHotel = "hotelId" in item;
  const name = isHotel ? item.name : item.place_name;
  const address = isHotel ? item.address : item.location;
  return (
    <DestinationRow
      testID={isHotel ? undefined : testIds.searchMap.searchView.placeResult}
      icon={getAutocompleteIconName(isHotel ? "hotel" : item.type)}
      caption={address && shortenAddress(address)}
      onPress={onPress}
    >
      <SearchPlaceName placeName={removeBoldTags(name) ?? ""} boldWord={searchValue} />
    </DestinationRow>
  );
}
