import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { AddonDTO } from "@/api/schemas/addons";
import { AddButton } from "@/components/addons/AddButton";
import { ExpandableText } from "@/components/ExpandableText";
import { Touchable } from "@/design-system/buttons/Touchable";
import { Picture } from "@/design-system/media/Picture";
import { DropdownDefaultTrigger } from "@/design-system/pickers/triggers";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { readableText } from "@/i18n/html";
import { getPrice } from "@/i18n/money";

interface ExtraItemProps {
  addon: AddonDTO;
  quantity: number;
  isLocked: boolean;
  onPick: (addon: AddonDTO) => void;
}

/** An extra with all that there is to know about it, and how many of it the booking has. */
export const ExtraItem = memo(function ExtraItem({ addon, quantity, isLocked, onPick }: ExtraItemProps) {
  const { image, label, unitPrice } = addon;
  const description = readableText(addon.description);
  return (
    <View style={styles.box}>
      {!!image && <Picture path={image} width={640} style={styles.picture} />}
      <View style={styles.titles}>
        <DSText typo="title6" style={styles.label}>
          {label}
        </DSText>
        <DSText typo="body3_bold">{getPrice(unitPrice)}</DSText>
      </View>
      {!!description && <ExpandableText description={description} numberOfLines={3} />}
      <View style={styles.end}>
        {quantity === 0 ? (
          <AddButton addon={label} isLocked={isLocked} onPress={() => onPick(addon)} />
        ) : (
          <Touchable
            aria-label={`${label} ${quantity}`}
            disabled={isLocked}
            onPress={() => onPick(addon)}
            style={isLocked && styles.faint}
          >
            <DropdownDefaultTrigger label={String(quantity)} />
          </Touchable>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderWidth: 1, borderColor: colors.shadowBlack10, borderRadius: radius.md },
  picture: { height: 150, borderRadius: 15 },
  titles: { flexDirection: "row", gap: 12 },
  label: { flex: 1 },
  end: { alignSelf: "flex-end" },
  faint: { opacity: 0.4 },
});
