import { useRef, useState } from "react";
import { Platform, ScrollView, StyleSheet, View } from "react-native";

import type { AddonDTO } from "@/api/schemas/addons";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";
import { useIntl } from "@/i18n/intl";
import { formatAddonCategory } from "@/i18n/serverTexts";

import { CARD_WIDTH, TunnelAddonCard } from "./TunnelAddonCard";

const GAP = 16;
const INSET = 20;
const STEP = CARD_WIDTH + GAP;

interface AddonCategoryRowProps {
  /** A message id. */
  name: string;
  addons: readonly AddonDTO[];
  showTitle: boolean;
  /** On the order, by add-on id. */
  selected: Readonly<Record<string, number>>;
  /** Chosen, and on their way to it. */
  wanted: Readonly<Record<string, number>>;
  isLocked: boolean;
  onChange: (addonId: string, quantity: number) => void;
}

/** The extras of one kind, side by side. */
export function AddonCategoryRow({
  name,
  addons,
  showTitle,
  selected,
  wanted,
  isLocked,
  onChange,
}: AddonCategoryRowProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const list = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [offset, setOffset] = useState(0);
  const contentWidth = 2 * INSET + addons.length * CARD_WIDTH + (addons.length - 1) * GAP;
  const end = Math.max(0, contentWidth - width);
  const canScroll = width > 0 && end > 0;
  const selectedCount = addons.reduce((sum, { id }) => sum + (selected[id] ?? 0), 0);

  const turn = (cards: 1 | -1) => {
    const x = Math.min(Math.max(0, (Math.round(offset / STEP) + cards) * STEP), end);
    setOffset(x);
    scrollSmoothly(list.current, { x });
  };

  return (
    <View style={styles.row}>
      <View style={styles.header}>
        <View style={styles.title}>
          {showTitle && (
            <DSText typo="title4" role="heading">
              {formatAddonCategory(intl, name)}
            </DSText>
          )}
          {selectedCount > 0 && (
            <View style={styles.badge}>
              <DSText typo="captionMedium_focus" color="purpleDawn">
                {`${selectedCount} ${formatMessage({ id: "tunnel.addons.selected" }, { count: selectedCount })}`}
              </DSText>
            </View>
          )}
        </View>
        <DSText typo="body4_neutral" color="shadowBlack60">
          {`${addons.length} ${formatMessage({ id: "tunnel.addons.options" }, { count: addons.length })}`}
        </DSText>
        {canScroll && (
          <>
            <Arrow icon="chevron-left" isDisabled={offset <= 1} onPress={() => turn(-1)} />
            <Arrow icon="chevron-right" isDisabled={offset >= end - 1} onPress={() => turn(1)} />
          </>
        )}
      </View>
      <ScrollView
        ref={list}
        horizontal
        // In a browser, one that may not scroll holds the whole page; on Android, one that may keeps the finger.
        scrollEnabled={canScroll || Platform.OS === "web"}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        decelerationRate="fast"
        snapToOffsets={addons.map((_addon, index) => index * STEP)}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
        style={styles.list}
        contentContainerStyle={styles.cards}
      >
        {addons.map((addon) => (
          <TunnelAddonCard
            key={addon.id}
            addon={addon}
            quantity={wanted[addon.id] ?? selected[addon.id] ?? 0}
            isSelected={(selected[addon.id] ?? 0) > 0}
            isLocked={isLocked}
            onChange={onChange}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface ArrowProps {
  icon: "chevron-left" | "chevron-right";
  isDisabled: boolean;
  onPress: () => void;
}

/** Screen readers go from card to card by themselves. */
function Arrow({ icon, isDisabled, onPress }: ArrowProps) {
  return (
    <Touchable aria-hidden tabIndex={-1} disabled={isDisabled} hitSlop={8} onPress={onPress}>
      <DSIcon name={icon} size={18} color={isDisabled ? "shadowBlack20" : "shadowBlack"} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12 },
  header: { flexDirection: "row", alignItems: "center", gap: 12 },
  title: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radius.full,
    backgroundColor: colors.purpleWhite,
  },
  // From edge to edge of the page.
  list: { marginHorizontal: -INSET },
  // Room for the cards' shadows.
  cards: { gap: GAP, paddingHorizontal: INSET, paddingVertical: 8 },
});
