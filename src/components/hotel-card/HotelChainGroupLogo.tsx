import { StyleSheet, View } from "react-native";

import { findChainOrGroup } from "@/constants/chainsGroups";
import { Picture } from "@/design-system/media/Picture";
import { colors } from "@/design-system/theme/tokens";

interface HotelChainGroupLogoProps {
  chain?: string | null;
  group?: string | null;
  size?: "small" | "large";
}

/** The logo of a hotel's chain, else of its group; nothing for others. The small one stands on photos. */
export function HotelChainGroupLogo({ chain, group, size = "small" }: HotelChainGroupLogoProps) {
  const entry = findChainOrGroup(chain, group);
  if (!entry) return null;
  const picture = <Picture path={entry.logo} width={256} contentFit="contain" style={styles[size]} />;
  return size === "small" ? <View style={styles.plate}>{picture}</View> : picture;
}

const styles = StyleSheet.create({
  small: { width: 32, height: 24, backgroundColor: "transparent" },
  large: { width: 59, height: 44, backgroundColor: "transparent" },
  plate: { alignSelf: "flex-start", padding: 4, borderRadius: 5, backgroundColor: colors.pureCloud },
});
