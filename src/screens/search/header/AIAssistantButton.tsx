import { useRouter } from "expo-router";
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

/** How the guest came to the assistant, from the search. */
export function useOpenAssistant(from: "search" | "search_list") {
  const router = useRouter();
  return () => {
    productAnalytics.track("ai_assistant_open", { from });
    router.navigate("/ai-assistant");
  };
}

export function AIAssistantButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const openAssistant = useOpenAssistant("search");
  return (
    <Touchable
      aria-label={useIntl().formatMessage({ id: "common.ai-agent-banner.title" })}
      onPress={openAssistant}
      style={[styles.button, style]}
    >
      <DSIcon name="lumivaleStars_gradient" size={22} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: colors.purpleDawn,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.pureCloud,
  },
});
