import { useId, type ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Svg, { ClipPath, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

import { useTheme } from "@/design-system/theme/DSThemeProvider";
import type { ColorToken } from "@/design-system/theme/tokens";

import type { Layer, Paint } from "./drawings";
import { icons, isFlag, isIconName, type IconName } from "./registry";
import { strokeWidthForSize } from "./strokeWidth";
import { SvgDefs } from "./SvgDefs";

export interface DSIconProps {
  name?: IconName;
  size?: number;
  color?: ColorToken;
  strokeWidth?: number;
  /** The icon of the selected tab. */
  isFocusedNavigation?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Beside a long text an icon keeps its size. */
const STYLE = { flexShrink: 0 };

/** An icon is decoration: what it stands for is said by the text or the label of the element around it. */
export function DSIcon({
  name = "distance",
  size = 16,
  color = "shadowBlack",
  strokeWidth,
  isFocusedNavigation = false,
  style,
}: DSIconProps) {
  const theme = useTheme();
  // Names also come from the server's records.
  const isKnown = isIconName(name);
  const iconColor = isFocusedNavigation ? theme.colors.hotTangerine : theme.colors[color];
  return (
    <Drawing
      name={isKnown ? name : "circle-question"}
      size={size}
      color={isKnown ? iconColor : theme.colors.shadowBlack}
      strokeWidth={isFocusedNavigation ? 2 : strokeWidth || strokeWidthForSize(size)}
      style={style}
    />
  );
}

interface DrawingProps {
  name: IconName;
  size: number;
  color: string;
  strokeWidth: number;
  style?: StyleProp<ViewStyle>;
}

function Drawing({ name, size, color, strokeWidth, style }: DrawingProps) {
  const id = `icon${useId().replace(/\W/g, "")}`;
  const drawing: string | Layer[] = icons[name];
  const layers: Layer[] = typeof drawing === "string" ? [{ path: drawing, stroke: "icon" }] : drawing;
  const gradient = layers.map((layer) => gradientOf(layer.fill ?? layer.stroke)).find(Boolean);
  const paint = (value: Paint | undefined) =>
    value === undefined
      ? "none"
      : value === "icon"
        ? color
        : typeof value === "string"
          ? value
          : `url(#${id})`;

  const paths = layers.map((layer, index) => (
    <Path
      key={index}
      d={layer.path}
      fill={paint(layer.fill)}
      fillRule="evenodd"
      stroke={paint(layer.stroke)}
      strokeWidth={layer.strokeWidth ?? strokeWidth}
      strokeLinecap={layer.strokeWidth ? "butt" : "round"}
      strokeLinejoin="round"
    />
  ));

  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={[STYLE, style]} aria-hidden>
      {gradient && <GradientPaint id={id} colors={gradient} />}
      {isFlag(name) ? <FlagFrame id={id}>{paths}</FlagFrame> : paths}
    </Svg>
  );
}

function gradientOf(paint: Paint | undefined): readonly string[] | undefined {
  return typeof paint === "object" ? paint.gradient : undefined;
}

/** Spans the whole grid, so that every layer of an icon shows its part of one gradient. */
function GradientPaint({ id, colors }: { id: string; colors: readonly string[] }) {
  return (
    <SvgDefs>
      <LinearGradient id={id} x1="2" y1="2" x2="22" y2="22" gradientUnits="userSpaceOnUse">
        {colors.map((color, index) => (
          <Stop key={index} offset={index / (colors.length - 1)} stopColor={color} />
        ))}
      </LinearGradient>
    </SvgDefs>
  );
}

function FlagFrame({ id, children }: { id: string; children: ReactNode }) {
  return (
    <>
      <SvgDefs>
        <ClipPath id={id}>
          <Rect y="3" width="24" height="18" rx="3" />
        </ClipPath>
      </SvgDefs>
      <G clipPath={`url(#${id})`}>{children}</G>
      <Rect
        x="0.25"
        y="3.25"
        width="23.5"
        height="17.5"
        rx="2.75"
        stroke="#292935"
        strokeOpacity="0.2"
        strokeWidth="0.5"
      />
    </>
  );
}
