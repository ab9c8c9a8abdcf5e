import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";

interface DestinationRowProps {
  icon: IconName;
  /** The name, as text or with its matched letters in bold. */
  children: ReactNode;
  caption?: string;
  /** Beside the row's own touch area. */
  trailing?: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** One line of the destination lists. */
export function DestinationRow({ icon, children, caption, trailing, onPress, testID }: DestinationRowProps) {
  return (
    <View style={styles.row}>
      <Touchable testID={testID} onPress={onPress} style={styles.choice}>
        <DSIcon name={icon} size={24} />
        <View style={styles.texts}>
          {typeof children === "string" ? <DSText typo="body3_neutral">{children}</DSText> : children}
          {!!caption && (
            <DSText typo="captionSmall" color="shadowBlack60" numberOfLines={1}>
              {caption}
            </DSText>
          )}
        </View>
      </Touchable>
      {trailing}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  choice: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
  },
  texts: { flex: 1, minWidth: 0 },
});
