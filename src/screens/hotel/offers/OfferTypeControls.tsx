import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

import type { OfferTypeFilter } from "./offerBlocks";

const OFFER_TYPE_LABEL_IDS: Record<OfferTypeFilter, MessageId> = {
  all: "hotel.offer-type.all",
  dayroom: "hotel.offer-type.day-room",
  daypass: "hotel.offer-type.day-pass",
};

const ids = testIds.hotelView.offers.offerType;

interface OptionProps {
  type: OfferTypeFilter;
  isSelected: boolean;
  onChange: (type: OfferTypeFilter) => void;
  style: StyleProp<ViewStyle>;
  /** On a dark ground. */
  isInverted?: boolean;
}

function Option({ type, isSelected, onChange, style, isInverted = false }: OptionProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      testID={`${ids.option}_${type}`}
      aria-selected={isSelected}
      onPress={() => onChange(type)}
      style={style}
    >
      <DSText typo="body4_focus" color={isInverted ? "pureCloud" : "shadowBlack"}>
        {formatMessage({ id: OFFER_TYPE_LABEL_IDS[type] })}
      </DSText>
    </Touchable>
  );
}

interface OfferTypeProps {
  value: OfferTypeFilter;
  onChange: (type: OfferTypeFilter) => void;
}

/** Rooms or day passes, below the date. */
export function OfferTypeSegmentedControl({ value, onChange }: OfferTypeProps) {
  const shown = value === "daypass" ? "daypass" : "dayroom";
  return (
    <View testID={ids.segmentedControl} style={styles.track}>
      {(["dayroom", "daypass"] as const).map((type) => (
        <Option
          key={type}
          type={type}
          isSelected={type === shown}
          onChange={onChange}
          style={[styles.segment, type === shown && styles.raised]}
        />
      ))}
    </View>
  );
}

/** The same choice in a block of its own, with both kinds together. */
export function OfferTypeFilterBlock({
  value,
  onChange,
  style,
}: OfferTypeProps & { style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  return (
    <View testID={ids.filterBlock} style={[styles.block, style]}>
      <View style={styles.texts}>
        <DSText typo="title1" role="heading">
          {formatMessage({ id: "hotel.offer-type.highlight-title" })}
        </DSText>
        <DSText typo="body3_neutral" color="shadowBlack80">
          {formatMessage({ id: "hotel.offer-type.highlight-subtitle" })}
        </DSText>
      </View>
      <ScrollView
        testID={ids.filterPills}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
      >
        {(["all", "dayroom", "daypass"] as const).map((type) => (
          <Option
            key={type}
            type={type}
            isSelected={type === value}
            isInverted={type === value}
            onChange={onChange}
            style={[styles.pill, type === value && styles.chosenPill]}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: "row",
    padding: 4,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack10,
  },
  segment: {
    flex: 1,
    minHeight: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
  },
  raised: { backgroundColor: colors.pureCloud, ...shadows[100] },
  block: { gap: 16 },
  texts: { gap: 4, paddingHorizontal: 20 },
  pills: { gap: 8, paddingHorizontal: 20 },
  pill: {
    minHeight: 38,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  chosenPill: { borderColor: colors.shadowBlack, backgroundColor: colors.shadowBlack },
});
