import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { asyncStore } from "@/platform/async-store";
import { ONBOARDING_KEY } from "@/services/onboarding/firstLaunch";

/** Completes the onboarding until its screens are built. */
export function OnboardingToCome() {
  const router = useRouter();
  const { formatMessage } = useIntl();

  async function complete() {
    await asyncStore.setItem(ONBOARDING_KEY, "true");
    router.replace("/(tabs)");
  }

  return (
    <View style={styles.screen}>
      <DSText typo="headline" role="heading">
        Zelmor
      </DSText>
      <DSButton label={formatMessage({ id: "common.continue" })} onPress={complete} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 32,
    padding: 20,
    backgroundColor: "white",
  },
  button: { width: 240 },
});
