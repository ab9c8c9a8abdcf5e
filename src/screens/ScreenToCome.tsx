import { useRouter, useSegments } from "expo-router";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** Stands in for a screen that isn't built yet. Goes when the last of them arrives. */
export function ScreenToCome({ name }: { name: string }) {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const canGoBack = router.canGoBack();
  const isTab = useSegments()[0] === "(tabs)";

  return (
    <View style={styles.screen}>
      <DSText typo="title2" role="heading">
        {name}
      </DSText>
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
