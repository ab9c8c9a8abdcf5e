import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import { useIntl } from "@/i18n/intl";

export interface SectionScreenHeaderProps {
  icon: IconName;
  /** A message id. */
  titleKey: string;
}

/** The header of the tabs that hold the guest's own things: favourites, bookings, profile. */
export function SectionScreenHeader({ icon, titleKey }: SectionScreenHeaderProps) {
  const intl = useIntl();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: theme.colors.pureCloud, paddingTop: insets.top + 21 }]}>
      <DSIcon name={icon} size={28} />
      <DSText typo="titleLarge" role="heading">
        {intl.formatMessage({ id: titleKey })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 12, paddingBottom: 16, paddingHorizontal: 20 },
});
