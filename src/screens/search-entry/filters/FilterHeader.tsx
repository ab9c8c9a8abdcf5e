import { useNavigation } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { usePageName } from "@/design-system/speech/usePageName";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

/** Closing drops the changes. */
export function FilterHeader({ onReset }: { onReset: () => void }) {
  const { formatMessage, locale } = useIntl();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const title = formatMessage({ id: "search.filters.more.button" });
  usePageName(title);
  return (
    <View style={[styles.header, { height: 65 + top, paddingTop: top }]}>
      <View style={styles.side}>
        <Touchable
          aria-label={formatMessage({ id: "common.close" })}
          hitSlop={12}
          onPress={() => closeScreenOnce(navigation)}
          style={styles.close}
        >
          <DSIcon name="close" size={20} />
        </Touchable>
      </View>
      <DSText typo="title4" role="heading" numberOfLines={1}>
        {toCapitals(title, locale)}
      </DSText>
      <View style={[styles.side, styles.end]}>
        <DSLink isUnderlined label="search.filters.more.clear" role="button" onPress={onReset} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadowBlack10,
  },
  side: { flex: 1, alignItems: "flex-start" },
  end: { alignItems: "flex-end" },
  close: { padding: 4, marginLeft: -4 },
});
