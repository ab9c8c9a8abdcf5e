import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

/** At the usual size such a word ("Geschäftsbedingungen") would be broken in the middle, such a sentence take three lines. */
const LONG = /\S{15}|.{17}/;
/** The same on small phones ("contraseña"). */
const LONG_IN_NARROW_WINDOW = /\S{10}|.{17}/;
const NARROW_WINDOW = 360;

export interface ScreenHeaderProps {
  /** A finished text. */
  title?: string;
  onPressBack: () => void;
}

/** The header of screens that are closed rather than left: "Close", and a centred title if there is one. */
export function ScreenHeader({ title, onPressBack }: ScreenHeaderProps) {
  const intl = useIntl();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const long = useAppWindowWidth() < NARROW_WINDOW ? LONG_IN_NARROW_WINDOW : LONG;
  return (
    <View style={[styles.bar, { backgroundColor: theme.colors.pureCloud, paddingTop: insets.top + 16 }]}>
      <Touchable onPress={onPressBack} hitSlop={12} style={[styles.side, styles.close]}>
        <DSIcon name="close" size={16} />
        <DSText typo="button">{intl.formatMessage({ id: "common.close" })}</DSText>
      </Touchable>
      <View style={styles.middle}>
        {title ? (
          <DSText typo={long.test(title) ? "title6" : "title2"} role="heading" style={styles.title}>
            {title}
          </DSText>
        ) : null}
      </View>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", paddingBottom: 16, paddingHorizontal: 20 },
  // The title stands in the middle, and moves aside where it needs the room on its right.
  side: { flex: 1 },
  close: { minWidth: 90, flexDirection: "row", alignItems: "center", gap: 8 },
  middle: { flexShrink: 1 },
  title: { textAlign: "center" },
});
