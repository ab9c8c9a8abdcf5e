import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { SHEET_LIST_HEADER_HEIGHT } from "./sheetPlace";
import { useTitlePadding } from "./titlePadding";

interface SearchListHeaderProps {
  /** Hotels that the search found, loaded or not. */
  total: number;
  /** Some of them are in the list. */
  hasRows: boolean;
}

export function SearchListHeader({ total, hasRows }: SearchListHeaderProps) {
  const { formatMessage } = useIntl();
  const padding = useTitlePadding();
  return (
    <Animated.View testID={testIds.searchMap.searchList.header} style={padding}>
      <View style={styles.title}>
        {hasRows && (
          <DSText typo="title6" role="heading">
            {formatMessage({ id: "search.hotels.total.label" }, { count: total })}
          </DSText>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: {
    minHeight: SHEET_LIST_HEADER_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 20,
  },
});
