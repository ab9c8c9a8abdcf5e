import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { toggled } from "../toggled";
import { useFilterIds } from "./draft";
import { FilterSection } from "./FilterSection";
import { getChoiceColors, pillStyles } from "./pillLook";

const STARS = [2, 3, 4, 5];

export function FilterStars() {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useFilterIds("rating");
  return (
    <FilterSection titleId="search.filters.stars.label">
      <View style={styles.row}>
        {STARS.map((stars) => {
          const isSelected = chosen.includes(stars);
          return (
            <Touchable
              key={stars}
              aria-selected={isSelected}
              aria-label={`${formatMessage({ id: "search.filters.stars.label" })}: ${stars}`}
              onPress={() => setChosen(toggled(chosen, stars))}
              style={[pillStyles.pill, styles.pill, getChoiceColors(isSelected)]}
            >
              <DSText typo="body4_bold">{stars}</DSText>
              <DSIcon name="star" size={18} />
            </Touchable>
          );
        })}
      </View>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  pill: { flex: 1, justifyContent: "center", paddingHorizontal: 0 },
});
