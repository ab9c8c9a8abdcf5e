import { ScrollView, StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { getHomeCardWidth, HOME_CARDS_GUTTER, HOME_CARDS_HORIZONTAL_PADDING } from "../homeCards";
import { HomeSection } from "../HomeSection";

const REASSURANCES = [
  { key: "free-cancellation", icon: "reassurance" },
  { key: "pay-at-hotel", icon: "hotel" },
  { key: "discount", icon: "discount" },
  { key: "world-leader", icon: "review" },
] as const satisfies { key: string; icon: IconName }[];

/** What guests can count on. */
export function HomeReassurancesSection() {
  const { formatMessage } = useIntl();
  const width = getHomeCardWidth(useAppWindowWidth());
  return (
    <HomeSection>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {REASSURANCES.map(({ key, icon }) => (
          <View key={key} testID={`home-reassurance-card-${key}`} style={[styles.card, { width }]}>
            <DSIcon name={icon} size={32} color="orangeJuice" />
            <DSText typo="title6" style={styles.title}>
              {formatMessage({ id: `home-app.reassurance.${key}.title` })}
            </DSText>
            <DSText typo="captionSmall" color="shadowBlack80" style={styles.text}>
              {formatMessage({ id: `home-app.reassurance.${key}.subtitle` })}
            </DSText>
          </View>
        ))}
      </ScrollView>
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  row: { gap: HOME_CARDS_GUTTER, paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
  card: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 144,
    padding: 24,
    borderRadius: 16,
    backgroundColor: colors.pureCloud,
  },
  title: { marginTop: 12, textAlign: "center" },
  text: { textAlign: "center" },
});
