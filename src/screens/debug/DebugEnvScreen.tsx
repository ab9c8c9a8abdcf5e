import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { settings } from "@/settings";

import { DebugPage } from "./DebugPage";

const ENVIRONMENT = {
  ENV_NAME: settings.environmentName,
  API_URL: settings.distributionApiHost,
  SEARCH_API_URL: settings.searchApiHost,
};

export function DebugEnvScreen() {
  return (
    <DebugPage title="Variables environment (Release Ready)">
      <View style={styles.frame}>
        {Object.entries(ENVIRONMENT).map(([name, value]) => (
          <View key={name} style={styles.line}>
            <DSText typo="body3_bold">{name}: </DSText>
            <DSText typo="body3_neutral" style={styles.value}>
              {value}
            </DSText>
          </View>
        ))}
      </View>
    </DebugPage>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.sm,
  },
  line: { flexDirection: "row", gap: 8 },
  value: { flex: 1, minWidth: 0, textAlign: "right" },
});
