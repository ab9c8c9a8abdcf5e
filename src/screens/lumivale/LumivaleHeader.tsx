import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useLumivale } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { LumivaleLogo } from "./LumivaleLogo";
import { LumivalePicture } from "./LumivalePicture";

export const PICTURE_HEIGHT = 250;

/** What Lumivale is, above the ways to choose from it. */
export function LumivaleHeader({ children }: { children: ReactNode }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const city = useLumivale().lumivaleCity;
  return (
    <View>
      <View style={styles.picture}>
        <View style={StyleSheet.absoluteFill}>
          <LumivalePicture height={PICTURE_HEIGHT} />
        </View>
        <View>
          <LumivaleLogo width={250} />
        </View>
        <View style={[styles.badge, { top: top + 20 }]}>
          <DSText typo="captionMedium_focus" color="pureCloud">
            {formatMessage({ id: "common.pin.new" })}
          </DSText>
        </View>
      </View>
      <View style={styles.content}>
        <View style={styles.texts}>
          <DSText typo="title1" role="heading" style={styles.centred}>
            {city
              ? formatMessage({ id: "homepage.lumivaleExperience.title" }, { city })
              : formatMessage({ id: "common.lumivaleExperience.title" })}
          </DSText>
          {city && (
            <DSText typo="body3_neutral" color="shadowBlack80" style={styles.centred}>
              {formatMessage({ id: "common.lumivaleExperience.text" }, { city })}
            </DSText>
          )}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: PICTURE_HEIGHT, alignItems: "center", justifyContent: "center" },
  badge: {
    position: "absolute",
    right: 20,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors.purpleDawn,
  },
  content: { gap: 24, paddingHorizontal: 20, paddingVertical: 24 },
  texts: { gap: 8 },
  centred: { textAlign: "center" },
});
