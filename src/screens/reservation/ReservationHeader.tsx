import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

export function ReservationHeader({ title, onBack }: { title: string; onBack: () => void }) {
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.bar, { paddingTop: top + 21 }]}>
      <Pressable
        role="button"
        aria-label={formatMessage({ id: "common.back" })}
        hitSlop={20}
        onPress={onBack}
      >
        <DSIcon name="chevron-left" size={16} />
      </Pressable>
      <DSText typo="title2" role="heading">
        {title}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 12,
    backgroundColor: "white",
  },
});
