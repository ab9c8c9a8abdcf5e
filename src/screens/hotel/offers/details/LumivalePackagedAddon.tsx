import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import type { AddonContentDTO } from "@/api/schemas/addons";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { toCapitals } from "@/i18n/capitals";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";

const TABLET_WIDTH = 768;

/** A service that an experience includes: a picture that unfolds its description. */
export function LumivalePackagedAddon({ addon }: { addon: AddonContentDTO }) {
  const { locale } = useIntl();
  const windowWidth = useAppWindowWidth();
  const [isOpen, setOpen] = useState(false);
  const width = windowWidth - 40;
  const size = { width, height: (width * 6) / 7 };
  const photo = addon.relatedPhotos?.[0];
  const description = readableText(addon.description);
  return (
    <View>
      <Touchable
        disabled={!description}
        aria-expanded={description ? isOpen : undefined}
        onPress={() => setOpen(!isOpen)}
        style={[styles.picture, size]}
      >
        {photo && <Picture path={photo} width={windowWidth >= TABLET_WIDTH ? 1920 : 640} style={size} />}
        <LinearGradient colors={["transparent", "rgba(0, 0, 0, 0.5)"]} style={StyleSheet.absoluteFill} />
        <View style={styles.texts}>
          <DSText typo="title1" color="pureCloud" style={styles.centred}>
            {addon.name}
          </DSText>
          {!!description && (
            <View style={styles.action}>
              <DSText typo="title6" color="pureCloud">
                {toCapitals(addon.ctaName ?? "", locale)}
              </DSText>
              <DSIcon name={isOpen ? "chevron-up" : "chevron-down"} size={16} color="pureCloud" />
            </View>
          )}
        </View>
      </Touchable>
      {isOpen && (
        <Animated.View entering={FadeIn.duration(300)} style={styles.description}>
          <DSText typo="body3_neutral">{description}</DSText>
        </Animated.View>
      )}
    </View>
  );
}

const TUCK = 20;

const styles = StyleSheet.create({
  picture: {
    zIndex: 1,
    overflow: "hidden",
    borderRadius: radius.md,
    backgroundColor: colors.shadowBlack20,
  },
  texts: { position: "absolute", left: 16, right: 16, bottom: 24, alignItems: "center", gap: 8 },
  centred: { textAlign: "center" },
  action: { flexDirection: "row", alignItems: "center", gap: 6 },
  description: {
    marginTop: -TUCK,
    padding: 16,
    paddingTop: TUCK + 16,
    borderBottomLeftRadius: radius.md,
    borderBottomRightRadius: radius.md,
    backgroundColor: colors.shadowBlack5,
  },
});
