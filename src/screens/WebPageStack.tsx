import { Stack } from "expo-router";
import { StyleSheet, View } from "react-native";

import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

import { screenInStack } from "./ScreenBoundary";
import { StackHeader } from "./StackHeader";

interface WebPageStackProps {
  /** For those who hear it: the web page shows its own title. */
  name: MessageId;
  hasLineBelowHeader?: boolean;
}

/** The stack of a screen that is one web page. */
export function WebPageStack({ name, hasLineBelowHeader = false }: WebPageStackProps) {
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{
          contentStyle,
          header: ({ navigation }) => (
            <View style={hasLineBelowHeader && styles.line}>
              <StackHeader
                name={formatMessage({ id: name })}
                onPressBack={() => closeScreenOnce(navigation)}
              />
            </View>
          ),
        }}
      />
    </Stack>
  );
}

const styles = StyleSheet.create({ line: { borderBottomWidth: 1, borderBottomColor: "#E3E5EF" } });
