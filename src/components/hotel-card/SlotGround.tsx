import type { ReactNode } from "react";
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { Pressable } from "@/design-system/buttons/Pressable";

interface SlotGroundProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What lies beside a card's hours opens the hotel's page, too. Never around a row that scrolls, but in it: phones keep it
 * where it is otherwise.
 */
export function SlotGround({ onPress, style, children }: SlotGroundProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.ground, style]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ ground: { flexGrow: 1, flexDirection: "row" } });
