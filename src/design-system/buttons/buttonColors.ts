import type { ColorToken } from "@/design-system/theme/tokens";

import { buttonVariants, type ButtonVariant, type ButtonVariantStyle } from "./buttonVariants";

export interface ButtonState {
  isDisabled: boolean;
  /** Under a finger, or shown as if it were (the button of an open list). */
  isActive: boolean;
  isInactive: boolean;
}

export interface ButtonColors {
  background: ButtonVariantStyle["defaultBackgroundGradient"];
  border: ColorToken | undefined;
  /** Of the label, the icons and the spinner alike. */
  content: ColorToken;
}

export function getButtonColors(variant: ButtonVariant, state: ButtonState): ButtonColors {
  const style = buttonVariants[variant];
  return { ...getSurface(style, state), content: getContentColor(variant, style, state) };
}

function getSurface(style: ButtonVariantStyle, state: ButtonState): Omit<ButtonColors, "content"> {
  if (state.isDisabled)
    return { background: style.disabledBackgroundGradient, border: style.disabledBorderColor };
  if (state.isActive) return { background: style.activeBackgroundGradient, border: style.activeBorderColor };
  if (state.isInactive)
    return { background: style.inactiveBackgroundGradient, border: style.inactiveBorderColor };
  return { background: style.defaultBackgroundGradient, border: style.borderColor };
}

/** A button without a fill speaks through its content; on a fill only the grey "primary" needs another colour. */
function getContentColor(variant: ButtonVariant, style: ButtonVariantStyle, state: ButtonState): ColorToken {
  const changed =
    style.name === "content"
      ? (state.isDisabled && style.disabledContentColor) ||
        (state.isActive && style.activeContentColor) ||
        (state.isInactive && style.inactiveContentColor)
      : variant === "primary" && state.isInactive && style.inactiveContentColor;
  return changed || style.defaultContentColor;
}
