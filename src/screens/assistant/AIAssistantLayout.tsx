import { Stack } from "expo-router";
import { StyleSheet, View } from "react-native";

import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";
import { screenInStack } from "@/screens/ScreenBoundary";
import { StackHeader } from "@/screens/StackHeader";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

export function AIAssistantLayout() {
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{
          contentStyle,
          header: ({ navigation }) => (
            <View style={styles.header}>
              <StackHeader
                name={formatMessage({ id: "common.ai-agent-banner.title" })}
                onPressBack={() => closeScreenOnce(navigation)}
              />
            </View>
          ),
        }}
      />
    </Stack>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: "#E3E5EF" } });
