import { Stack } from "expo-router";
import { StyleSheet, View } from "react-native";

import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { screenInStack } from "@/screens/ScreenBoundary";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

export function AIAssistantLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{
          contentStyle,
          header: ({ navigation }) => (
            <View style={styles.header}>
              <ScreenHeader onPressBack={() => closeScreenOnce(navigation)} />
            </View>
          ),
        }}
      />
    </Stack>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: "#E3E5EF" } });
