import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { useOpenAssistant } from "../header/AIAssistantButton";

/** Invites the guest to describe a stay instead of looking for it. */
export function AIAssistantListBanner() {
  const { formatMessage } = useIntl();
  const openAssistant = useOpenAssistant("search_list");
  return (
    <Touchable
      onPress={openAssistant}
      style={[styles.banner, styles.assistant]}
      pressedStyle={styles.pressed}
    >
      <DSIcon name="lumivaleStars_gradient" size={24} />
      <View style={styles.texts}>
        <DSText typo="button">{formatMessage({ id: "search.agent.ia.card" })}</DSText>
        <DSText typo="captionMedium">{formatMessage({ id: "search.agent.ia.button" })}</DSText>
      </View>
      <DSIcon name="chevron-right" size={16} />
    </Touchable>
  );
}

/** Stands over prices that hold all taxes. */
export function TransparentPricesListBanner() {
  const { formatRich } = useIntl();
  return (
    <View style={[styles.banner, styles.prices]}>
      <DSText typo="body3_focus" color="shadowBlack80" style={styles.centred}>
        {formatRich(
          { id: "common.no-hidden-fees" },
          {
            styled: (text) => (
              <DSText typo="body3_focus" color="smartBlue">
                {text}
              </DSText>
            ),
          },
        )}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
  },
  assistant: { flexDirection: "row", alignItems: "center", gap: 12, borderColor: colors.purpleDawn },
  prices: { alignItems: "center", borderColor: colors.shadowBlack10, pointerEvents: "none" },
  texts: { flex: 1, gap: 2 },
  centred: { textAlign: "center" },
  pressed: { opacity: 0.85 },
});
