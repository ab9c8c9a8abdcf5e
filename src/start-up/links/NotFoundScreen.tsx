import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

export function NotFoundScreen() {
  const router = useRouter();
  const { formatMessage } = useIntl();

  return (
    <View style={styles.screen}>
      <DSText typo="title2" color="shadowBlack80" style={styles.text}>
        {formatMessage({ id: "common.message.error.occurred" })}
      </DSText>
      <DSButton label={formatMessage({ id: "common.return" })} onPress={() => router.replace("/(tabs)")} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", gap: 40, padding: 20, backgroundColor: "white" },
  text: { textAlign: "center" },
  button: { width: 200 },
});
