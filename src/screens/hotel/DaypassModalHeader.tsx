import { Platform, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { useIntl } from "@/i18n/intl";

export function DaypassModalHeader({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  // An iPhone's sheet begins below the status bar.
  const statusBar = Platform.OS === "ios" ? 0 : top;
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.bar, { paddingTop: statusBar + 10 }]}>
      <Pressable
        role="button"
        aria-label={formatMessage({ id: "common.close" })}
        testID="daypass-modal-close"
        hitSlop={14}
        onPress={onClose}
      >
        <DSIcon name="close" size={17} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "flex-end",
    paddingHorizontal: 20,
    paddingBottom: 10,
    backgroundColor: "white",
  },
});
