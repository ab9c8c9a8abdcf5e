import { useRouter, useSegments } from "expo-router";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** Stands in for a screen that isn't built yet. Goes when the last of them arrives. */
export function ScreenToCome({ name, details }: { name: string; details?: Record<string, unknown> }) {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const canGoBack = router.canGoBack();
  const isTab = useSegments()[0] === "(tabs)";

  return (
    <View style={styles.screen}>
      <DSText typo="title2" role="heading">
        {name}
      </DSText>
      {details && (
        <DSText typo="body3_neutral">
          {Object.entries(details)
            .filter(([, value]) => value !== undefined)
            .map(([key, value]) => `${key}: ${String(value)}`)
            .join("\n")}
        </DSText>
      )}
      {!isTab && (
        <DSButton
          variant="outlined"
          label={formatMessage({ id: canGoBack ? "common.back" : "common.return" })}
          onPress={() => (canGoBack ? router.back() : router.replace("/(tabs)"))}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 20,
    backgroundColor: "white",
  },
  button: { width: 200 },
});
