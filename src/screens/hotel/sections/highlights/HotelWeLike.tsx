import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";

import type { HighLightDTO } from "@/api/schemas/hotel";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { settings } from "@/settings";

import { Section } from "../Section";

/** What the brand likes about the hotel. */
export function HotelWeLike({ highLights }: { highLights: readonly HighLightDTO[] }) {
  const { formatMessage } = useIntl();
  const shown = highLights.filter(({ category }) => category !== "social-proof");
  if (shown.length === 0) return null;
  return (
    <Section title={formatMessage({ id: "hotel.welike.title" })}>
      <View style={styles.rows}>
        {shown.map(({ id, icon, translations }) => (
          <View key={id} style={styles.row}>
            <View style={styles.picture}>
              {!!icon && (
                <Image
                  source={`${settings.staticContentHost}/${icon.replace(/^\/+/, "")}`}
                  style={styles.picture}
                />
              )}
            </View>
            <DSText typo="body3_neutral" color="shadowBlack80">
              {translations}
            </DSText>
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 24 },
  row: { flexDirection: "row", alignItems: "center", gap: 24 },
  picture: { width: 40, height: 40 },
});
