import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";

import type { AddonDTO } from "@/api/schemas/addons";
import { AddButton } from "@/components/addons/AddButton";
import { getMostUnits } from "@/components/addons/addonQuantities";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { readableText } from "@/i18n/html";
import { getPrice } from "@/i18n/money";

export const CARD_WIDTH = 185;
/** A longer description is folded. */
const SHORT = 50;

interface TunnelAddonCardProps {
  addon: AddonDTO;
  /** What the guest sees as chosen, also before the server has answered. */
  quantity: number;
  /** The order holds it. */
  isSelected: boolean;
  isLocked: boolean;
  onChange: (addonId: string, quantity: number) => void;
}

/** An extra, and how many of it. */
export const TunnelAddonCard = memo(function TunnelAddonCard({
  addon,
  quantity,
  isSelected,
  isLocked,
  onChange,
}: TunnelAddonCardProps) {
  const { id, image, label, unitPrice } = addon;
  const description = readableText(addon.description);
  const hasMost = quantity >= getMostUnits(addon);
  const spoken = useSpokenChange(`${label} ${quantity}`);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        {!!image && <Picture path={image} width={640} style={styles.picture} />}
      </View>
      <View style={styles.content}>
        <DSText typo="title6">{label}</DSText>
        {!!description && <Description text={description} />}
        <View style={styles.footer}>
          <DSText typo="body3_bold">{getPrice(unitPrice)}</DSText>
          {quantity === 0 ? (
            <AddButton addon={label} isLocked={isLocked} onPress={() => onChange(id, 1)} />
          ) : (
            <View style={styles.counter}>
              <Step
                icon="less"
                label={`${label} ${quantity - 1}`}
                isDisabled={isLocked}
                onPress={() => onChange(id, quantity - 1)}
              />
              <DSText typo="title6" {...spoken}>
                {quantity}
              </DSText>
              <Step
                icon="more"
                label={`${label} ${hasMost ? quantity : quantity + 1}`}
                isDisabled={isLocked || hasMost}
                onPress={() => onChange(id, quantity + 1)}
              />
            </View>
          )}
        </View>
      </View>
      {isSelected && <View style={styles.frame} />}
    </View>
  );
});

function Description({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  const isLong = text.length > SHORT;
  return (
    <View>
      <DSText typo="body4_neutral" color="shadowBlack80" numberOfLines={isLong && !isOpen ? 2 : undefined}>
        {text}
      </DSText>
      {isLong && (
        <DSLink
          label={isOpen ? "common.seeLess" : "common.seeMore"}
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </View>
  );
}

interface StepProps {
  icon: "less" | "more";
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

function Step({ icon, label, isDisabled, onPress }: StepProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={isDisabled}
      hitSlop={8}
      onPress={onPress}
      style={[styles.step, isDisabled && styles.faint]}
    >
      <DSIcon name={icon} size={14} color={isDisabled ? "shadowBlack20" : "shadowBlack"} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  picture: {
    height: 88,
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
    backgroundColor: colors.shadowBlack10,
  },
  content: { flex: 1, gap: 6, padding: 12 },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    marginTop: "auto",
    minHeight: 32,
  },
  counter: { flexDirection: "row", alignItems: "center", gap: 10 },
  step: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: 14,
  },
  faint: { borderColor: colors.shadowBlack10 },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: colors.purpleDawn,
    borderRadius: radius.sm,
    pointerEvents: "none",
  },
});
