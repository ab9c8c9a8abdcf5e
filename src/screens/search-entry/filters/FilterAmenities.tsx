import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { HOTEL_AMENITIES, type HotelAmenity } from "@/constants/hotelAmenities";
import { ASSET_ROOM_AMENITIES } from "@/constants/roomAmenities";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

import { toggled } from "../toggled";
import { useFilterIds } from "./draft";
import { FilterPill } from "./FilterPill";
import { FilterSection } from "./FilterSection";
import { getShownRows } from "./offeredIds";
import { pillStyles } from "./pillLook";
import { SeeMoreLink } from "./SeeMoreLink";

const FIRST_SHOWN = 5;

interface OfferedAmenities {
  /** By the results at hand. */
  offeredIds: readonly number[];
}

export const FilterHotelAmenities = ({ offeredIds }: OfferedAmenities) => (
  <FilterAmenities
    name="equipements"
    titleId="search.filters.hotel.equipment-title"
    subtitleId="search.filters.hotel.equipment-subtitle"
    table={HOTEL_AMENITIES}
    offeredIds={offeredIds}
  />
);

export const FilterRoomAmenities = ({ offeredIds }: OfferedAmenities) => (
  <FilterAmenities
    name="assetEquipments"
    titleId="search.filters.asset.room.equipment.label"
    table={ASSET_ROOM_AMENITIES}
    offeredIds={offeredIds}
  />
);

interface FilterAmenitiesProps extends OfferedAmenities {
  name: "equipements" | "assetEquipments";
  titleId: MessageId;
  subtitleId?: MessageId;
  table: readonly HotelAmenity[];
}

function FilterAmenities({ name, titleId, subtitleId, table, offeredIds }: FilterAmenitiesProps) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useFilterIds(name);
  // Choosing moves nothing under the guest's finger.
  const [chosenAtOpening] = useState(chosen);
  const [isExpanded, setExpanded] = useState(false);
  const rows = getShownRows(table, { offered: offeredIds, chosen, chosenAtOpening });
  if (rows.length === 0) return null;
  return (
    <FilterSection titleId={titleId} subtitleId={subtitleId}>
      <View style={[pillStyles.wrap, styles.pills]}>
        {(isExpanded ? rows : rows.slice(0, FIRST_SHOWN)).map(({ id, label, icon }) => (
          <FilterPill
            key={id}
            label={formatMessage({ id: label })}
            icon={icon}
            isSelected={chosen.includes(id)}
            onPress={() => setChosen(toggled(chosen, id))}
          />
        ))}
      </View>
      <SeeMoreLink
        hiddenCount={rows.length - FIRST_SHOWN}
        isExpanded={isExpanded}
        onToggle={() => setExpanded(!isExpanded)}
      />
    </FilterSection>
  );
}

const styles = StyleSheet.create({ pills: { gap: 12 } });
