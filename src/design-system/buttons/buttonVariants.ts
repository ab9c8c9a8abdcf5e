import { colors, type ColorToken, type ShadowLevel } from "@/design-system/theme/tokens";

export type ButtonVariant =
  "primary" | "secondary" | "tertiary" | "outlined" | "lightOutlined" | "shadow" | "content" | "dropdown";

/** Centre and rim of a radial fill, as colour values. */
type RadialFill = readonly [center: string, border: string];

export interface ButtonVariantStyle {
  /** "content" has no fill: the button is its content, and its border if it has one. */
  name: Exclude<ButtonVariant, "dropdown">;
  defaultBackgroundGradient?: RadialFill;
  activeBackgroundGradient?: RadialFill;
  inactiveBackgroundGradient?: RadialFill;
  disabledBackgroundGradient?: RadialFill;
  borderColor?: ColorToken;
  activeBorderColor?: ColorToken;
  inactiveBorderColor?: ColorToken;
  disabledBorderColor?: ColorToken;
  shadow?: ShadowLevel;
  defaultContentColor: ColorToken;
  activeContentColor?: ColorToken;
  inactiveContentColor?: ColorToken;
  disabledContentColor?: ColorToken;
}

export const buttonVariants: Record<ButtonVariant, ButtonVariantStyle> = {
  primary: {
    name: "primary",
    defaultBackgroundGradient: [colors.sunshineYellow, "#FFAF36"],
    activeBackgroundGradient: [colors.sunshineYellow, colors.sunshineYellow],
    inactiveBackgroundGradient: [colors.shadowBlack40, colors.shadowBlack40],
    disabledBackgroundGradient: [colors.sunshineYellow, "#FFAF36"],
    defaultContentColor: "shadowBlack",
    inactiveContentColor: "pureCloud",
  },
  secondary: {
    name: "secondary",
    defaultBackgroundGradient: [colors.shadowBlack, colors.shadowBlack],
    activeBackgroundGradient: [colors.shadowBlack, colors.shadowBlack],
    inactiveBackgroundGradient: [colors.shadowBlack, colors.shadowBlack],
    disabledBackgroundGradient: [colors.shadowBlack, colors.shadowBlack],
    defaultContentColor: "pureCloud",
    inactiveContentColor: "pureCloud",
  },
  tertiary: {
    name: "tertiary",
    defaultBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    activeBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    inactiveBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    disabledBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    defaultContentColor: "shadowBlack",
    inactiveContentColor: "shadowBlack",
  },
  outlined: {
    name: "outlined",
    defaultBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    activeBackgroundGradient: [colors.shadowBlack3, colors.shadowBlack3],
    inactiveBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    disabledBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    borderColor: "shadowBlack80",
    activeBorderColor: "shadowBlack",
    inactiveBorderColor: "shadowBlack20",
    disabledBorderColor: "shadowBlack20",
    defaultContentColor: "shadowBlack",
  },
  lightOutlined: {
    name: "lightOutlined",
    defaultBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    activeBackgroundGradient: [colors.shadowBlack3, colors.shadowBlack3],
    inactiveBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    disabledBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    borderColor: "shadowBlack20",
    activeBorderColor: "shadowBlack",
    inactiveBorderColor: "shadowBlack20",
    disabledBorderColor: "shadowBlack20",
    defaultContentColor: "shadowBlack",
  },
  shadow: {
    name: "shadow",
    defaultBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    activeBackgroundGradient: [colors.shadowBlack3, colors.shadowBlack3],
    inactiveBackgroundGradient: [colors.shadowBlack10, colors.shadowBlack10],
    disabledBackgroundGradient: [colors.pureCloud, colors.pureCloud],
    shadow: 100,
    defaultContentColor: "shadowBlack",
  },
  content: {
    name: "content",
    defaultContentColor: "shadowBlack",
    activeContentColor: "purpleDawn",
    inactiveContentColor: "shadowBlack60",
    disabledContentColor: "shadowBlack20",
  },
  dropdown: {
    name: "content",
    borderColor: "shadowBlack20",
    activeBorderColor: "shadowBlack",
    inactiveBorderColor: "shadowBlack40",
    disabledBorderColor: "shadowBlack20",
    defaultContentColor: "shadowBlack",
    activeContentColor: "shadowBlack",
    inactiveContentColor: "shadowBlack40",
    disabledContentColor: "shadowBlack",
  },
};
