import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";

import { getReviewColorFromName } from "./personColors";

export interface UserAvatarProps {
  guestFirstName?: string | null;
  isSmall?: boolean;
  /** The tiny one in the hotel page's strip of top reviews. */
  isHotelDetailHeader?: boolean;
  /** Takes the place of the variants' own sides. */
  size?: number;
}

/** A person, drawn as the initial of the first name. The name itself stands beside it or labels the button around it. */
export function UserAvatar({
  guestFirstName,
  isSmall = false,
  isHotelDetailHeader = false,
  size,
}: UserAvatarProps) {
  const side = size ?? (isHotelDetailHeader ? 16 : isSmall ? 30 : 52);
  const initial = toCapitals([...(guestFirstName ?? "")][0] ?? "A", useIntl().locale);
  return (
    <LinearGradient
      aria-hidden
      colors={getReviewColorFromName(guestFirstName)}
      start={{ x: 0, y: 0.7 }}
      end={{ x: 1, y: 0.3 }}
      style={[
        styles.disc,
        {
          width: side,
          height: side,
          borderRadius: isHotelDetailHeader ? 8 : side / 2,
          marginRight: size ? 0 : isHotelDetailHeader ? 4 : 8,
        },
      ]}
    >
      {isHotelDetailHeader ? (
        <DSText
          typo="captionMedium_focus"
          maxFontSizeLocked={false}
          minFontSizeLocked={false}
          style={styles.tinyInitial}
        >
          {initial}
        </DSText>
      ) : (
        <DSText typo="title1" style={{ fontSize: isSmall ? 13 : 25 }}>
          {initial}
        </DSText>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center" },
  // Fits into the disc in large letters too: iPhones don't draw a line that is higher than its box.
  tinyInitial: { fontSize: 10, lineHeight: 12 },
});
