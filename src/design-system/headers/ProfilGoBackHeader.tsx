import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import { useIntl } from "@/i18n/intl";

/** The header of screens that lie one step deeper: "Back", and no title. */
export function ProfilGoBackHeader({ onPressBack }: { onPressBack: () => void }) {
  const intl = useIntl();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: theme.colors.pureCloud, paddingTop: insets.top + 16 }]}>
      <Touchable onPress={onPressBack} hitSlop={12} style={styles.back}>
        <DSIcon name="chevron-left" size={16} />
        <DSText typo="button">{intl.formatMessage({ id: "common.back" })}</DSText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", paddingBottom: 16, paddingHorizontal: 20 },
  back: { flexDirection: "row", alignItems: "center", gap: 12 },
});
