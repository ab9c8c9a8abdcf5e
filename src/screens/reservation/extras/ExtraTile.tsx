import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import type { AddonDTO } from "@/api/schemas/addons";
import { Touchable } from "@/design-system/buttons/Touchable";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

/** In narrower windows long words need smaller letters. */
const ROOMY_WIDTH = 360;

/** An extra by its picture and name. */
export function ExtraTile({ addon: { image, label }, onPress }: { addon: AddonDTO; onPress: () => void }) {
  const isRoomy = useAppWindowWidth() >= ROOMY_WIDTH;
  return (
    <Touchable onPress={onPress} style={styles.tile} pressedStyle={styles.pressed}>
      {!!image && <Picture path={image} width={640} style={StyleSheet.absoluteFill} />}
      {/* Begins above the name, whose first line must be read on a light picture, too. */}
      <LinearGradient
        colors={["transparent", "rgba(0, 0, 0, 0.55)"]}
        locations={[0, 0.4]}
        style={styles.shade}
      >
        <DSText typo={isRoomy ? "title6" : "body4_bold"} color="pureCloud" numberOfLines={2}>
          {label}
        </DSText>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: "50%",
    flexShrink: 1,
    height: 135,
    justifyContent: "flex-end",
    overflow: "hidden",
    borderRadius: radius.sm,
    backgroundColor: colors.shadowBlack20,
  },
  shade: { paddingTop: 28, paddingBottom: 12, paddingHorizontal: 10 },
  pressed: { opacity: 0.7 },
});
