import { useState } from "react";
import {
  ActivityIndicator,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from "react-native";

import { DSGradient } from "@/design-system/display/DSGradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import type { ColorToken } from "@/design-system/theme/tokens";

import { getButtonColors } from "./buttonColors";
import { buttonVariants, type ButtonVariant } from "./buttonVariants";
import { Pressable } from "./Pressable";

export interface DSButtonProps extends Omit<ViewProps, "children"> {
  /** A finished text, already translated. */
  label?: string;
  variant?: ButtonVariant;
  size?: "default" | "small";
  leftIcon?: IconName;
  rightIcon?: IconName;
  sizeLeftIcon?: number;
  /** Makes a round button of its own; give it an `aria-label`. */
  icon?: IconName;
  /** Washed out, can't be pressed. */
  isDisabled?: boolean;
  /** Looks pressed without being touched. */
  isActivated?: boolean;
  /** Grey, can't be pressed. */
  isInactive?: boolean;
  /** Adds a spinner; the button can still be pressed unless it is disabled as well. */
  isLoading?: boolean;
  onPress?: () => void;
  horizontalPadding?: number;
  maxFontSizeLocked?: boolean;
  minFontSizeLocked?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Around the spinner. The button's own give way to it: "Reserveren" would break beside it on a small phone. */
const SPINNER_SPACE = 8;

/** No more than the gap to the next button: on phones that one would take the touches at this one's edge. */
const HIT_SLOP = 8;

const SIZES = {
  default: { height: 52, sideSpace: 28, lineSpace: 4, besideIcon: 20, loneIcon: 24, typo: "buttonLarge" },
  small: { height: 38, sideSpace: 21, lineSpace: 6, besideIcon: 16, loneIcon: 20, typo: "button" },
} as const;

export function DSButton({
  label,
  variant = "primary",
  size = "default",
  leftIcon,
  rightIcon,
  sizeLeftIcon,
  icon,
  isDisabled = false,
  isActivated = false,
  isInactive = false,
  isLoading = false,
  onPress,
  horizontalPadding,
  maxFontSizeLocked,
  minFontSizeLocked,
  style,
  containerStyle,
  ...pillProps
}: DSButtonProps) {
  const theme = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const isBlocked = isDisabled || isInactive;
  const colors = getButtonColors(variant, {
    isDisabled,
    isActive: isActivated || (isPressed && !isBlocked),
    isInactive,
  });
  const sizes = SIZES[size];
  const shadow = buttonVariants[variant].shadow;
  const sideSpace = (horizontalPadding ?? sizes.sideSpace) - (isLoading ? SPINNER_SPACE : 0);
  const isHeightGiven = StyleSheet.flatten(style)?.height != null;

  const content = (
    <View
      style={[
        styles.row,
        variant === "dropdown" && styles.spreadRow,
        !icon && {
          paddingHorizontal: Math.max(0, sideSpace),
          paddingVertical: sizes.lineSpace,
        },
        containerStyle,
      ]}
    >
      {leftIcon && (
        <View style={styles.leftIcon}>
          <DSIcon name={leftIcon} size={sizeLeftIcon ?? sizes.besideIcon} color={colors.content} />
        </View>
      )}
      {label ? (
        <DSText
          typo={sizes.typo}
          color={colors.content}
          maxFontSizeLocked={maxFontSizeLocked}
          minFontSizeLocked={minFontSizeLocked}
          style={variant === "dropdown" ? styles.leadingLabel : styles.centredLabel}
        >
          {label}
        </DSText>
      ) : null}
      {isLoading && <Spinner color={colors.content} />}
      {rightIcon && (
        <View style={styles.rightIcon}>
          <DSIcon name={rightIcon} size={sizes.besideIcon} color={colors.content} />
        </View>
      )}
      {icon && !label && <DSIcon name={icon} size={sizes.loneIcon} color={colors.content} />}
    </View>
  );

  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      hitSlop={HIT_SLOP}
      {...pillProps}
      // Android writes "busy" over a name that the text inside gives, and leaves it there.
      aria-label={pillProps["aria-label"] ?? (Platform.OS === "android" ? label : undefined)}
      disabled={isBlocked}
      // The system asks for `disabled` as a touch begins: without this, a button that is blocked by then still acts.
      onPress={isBlocked ? undefined : onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.pill,
        // A label of three lines, on a narrow button in German, makes the button grow instead of being cut.
        isHeightGiven ? null : { minHeight: sizes.height },
        { borderColor: colors.border ? theme.colors[colors.border] : "transparent" },
        icon && { width: sizes.height, height: sizes.height },
        shadow && [theme.shadows[shadow], { backgroundColor: colors.background?.[1] }],
        style,
      ]}
    >
      {colors.background && (
        <DSGradient
          centerColor={colors.background[0]}
          borderColor={colors.background[1]}
          radius="full"
          style={[styles.fill, !colors.border && styles.wholeFill]}
        />
      )}
      {content}
      {isDisabled && <View style={[styles.washedOut, { backgroundColor: theme.colors.pureCloud }]} />}
    </Pressable>
  );
}

function Spinner({ color }: { color: ColorToken }) {
  const theme = useTheme();
  return (
    <View style={styles.spinner}>
      <ActivityIndicator size="small" color={theme.colors[color]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: "100%",
    borderRadius: 9999,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  fill: { position: "absolute", inset: 0, width: "auto" },
  // Otherwise the border that isn't there makes it smaller than an outlined one.
  wholeFill: { inset: -1 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  spreadRow: { width: "100%", justifyContent: "space-between" },
  leftIcon: { marginRight: 8 },
  rightIcon: { marginLeft: 8 },
  leadingLabel: { flexGrow: 1 },
  centredLabel: { textAlign: "center" },
  // With room above and below, a small button would grow while it loads, and move the page.
  spinner: { marginHorizontal: SPINNER_SPACE },
  // Over the border too, and a little more: the fill's edge would shine through.
  washedOut: { position: "absolute", inset: -1.5, borderRadius: 9999, opacity: 0.8, pointerEvents: "none" },
});
