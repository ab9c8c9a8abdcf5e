import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";

import type { StepCard } from "./steps";

interface TunnelStepCardProps extends Omit<StepCard, "step"> {
  /** Of how many. */
  numberOfStep: number;
  onEdit: () => void;
  /** Exists only while the step is the current one. */
  children: ReactNode;
}

/** One step of the checkout: its title always, its content in its turn. */
export function TunnelStepCard({
  title,
  number,
  numberOfStep,
  isCurrent,
  isCompleted,
  isDisabled,
  isEditable,
  onEdit,
  children,
}: TunnelStepCardProps) {
  const { formatMessage, locale } = useIntl();
  const color = isCompleted || isDisabled ? "shadowBlack40" : "shadowBlack";
  const titleText = formatMessage({ id: title });
  const place = `${formatMessage({ id: "common.step" })} ${number} / ${numberOfStep}`;
  // Guests who hear a phone else learn of no step, the first included: what they have pressed is gone.
  useSpoken(isCurrent && [place, titleText], "polite");
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <DSText typo="body4_neutral" color={color}>
            {place}
          </DSText>
          <View style={styles.titleRow}>
            <DSText
              typo="title4"
              role="heading"
              color={color}
              testID={`${testIds.paymentTunnel.stepTitle}_${titleText}`}
              style={styles.title}
            >
              {toCapitals(titleText, locale)}
            </DSText>
            {isCompleted && <DSIcon name="circle-check" size={24} color="smartBlue" />}
          </View>
        </View>
        {isEditable && isCompleted && (
          <Touchable disabled={isDisabled} hitSlop={14} onPress={onEdit}>
            <DSText typo="title6" style={styles.edit}>
              {toCapitals(formatMessage({ id: "common.edit" }), locale)}
            </DSText>
          </Touchable>
        )}
      </View>
      {isCurrent && <Animated.View entering={FadeIn.duration(300)}>{children}</Animated.View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 20, gap: 20, borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
  header: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 2 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 1 },
  edit: { textDecorationLine: "underline" },
});
