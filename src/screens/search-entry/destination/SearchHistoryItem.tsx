import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { removeBoldTags } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import type { SearchHistoryEntry } from "@/services/search/searchHistory";

import { DestinationRow } from "./DestinationRow";
import { getAutocompleteIconName } from "./rowTexts";

interface SearchHistoryItemProps {
  item: SearchHistoryEntry;
  onPress: () => void;
  onRemove: () => void;
}

/** A destination that the guest chose before. */
export function SearchHistoryItem({ item, onPress, onRemove }: SearchHistoryItemProps) {
  const { formatMessage } = useIntl();
  const name = removeBoldTags(item.place_name) ?? "";
  return (
    <DestinationRow
      icon={getAutocompleteIconName(item.type)}
      onPress={onPress}
      trailing={
        <Touchable
          aria-label={`${formatMessage({ id: "common.clear" })}, ${name}`}
          onPress={onRemove}
          style={styles.remove}
        >
          <DSIcon name="close" size={14} color="shadowBlack60" />
        </Touchable>
      }
    >
      {name}
    </DestinationRow>
  );
}

const styles = StyleSheet.create({
  remove: { width: 44, height: 44, marginRight: -15, alignItems: "center", justifyContent: "center" },
});
