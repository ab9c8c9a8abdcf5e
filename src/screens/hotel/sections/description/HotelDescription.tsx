import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { logHotelPageSeeAllDescription } from "@/analytics/events/catalogue";
import { CutText } from "@/components/CutText";
import { HotelChainGroupLogo } from "@/components/hotel-card/HotelChainGroupLogo";
import { findChainOrGroup } from "@/constants/chainsGroups";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";

import { Section } from "../Section";

interface HotelDescriptionProps {
  /** HTML */
  description: string;
  chain?: string | null;
  group?: string | null;
}

const CLOSED_LINES = 5;

export function HotelDescription({ description, chain, group }: HotelDescriptionProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setOpen] = useState(false);

  function toggle() {
    if (!isOpen) logHotelPageSeeAllDescription();
    setOpen(!isOpen);
  }

  return (
    <Section tab="DESCRIPTION" title={formatMessage({ id: "hotel.description.hotel.title" })}>
      <ChainBadge chain={chain} group={group} />
      <CutText
        text={readableText(description)}
        typo="body3_neutral"
        color="shadowBlack80"
        numberOfLines={CLOSED_LINES}
        isOpen={isOpen}
      >
        <DSLink
          isOpen={isOpen}
          closedDirection="bottom"
          openedDirection="top"
          size="large"
          label={isOpen ? "common.seeLess" : "common.seeMore"}
          onPress={toggle}
          style={styles.toggle}
        />
      </CutText>
    </Section>
  );
}

/** Only for hotels of a chain that is also in a group. */
function ChainBadge({ chain, group }: Pick<HotelDescriptionProps, "chain" | "group">) {
  const { formatMessage } = useIntl();
  if (!chain || !group || !findChainOrGroup(chain, group)) return null;
  return (
    <View style={styles.chain}>
      <View style={styles.chainTexts}>
        <DSText typo="body4_neutral" color="shadowBlack60">
          {formatMessage({ id: "hotel-page.group-chain-label" })}
        </DSText>
        <DSText typo="title6">{chain.charAt(0).toUpperCase() + chain.slice(1).toLowerCase()}</DSText>
      </View>
      <HotelChainGroupLogo chain={chain} group={group} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  chain: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: radius.sm,
    borderColor: colors.shadowBlack10,
  },
  chainTexts: { flexShrink: 1, gap: 2 },
  toggle: { alignSelf: "flex-start", marginTop: 12 },
});
