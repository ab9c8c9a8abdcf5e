import type { LiveActivityLayout } from "expo-widgets";

import type { CartActivity } from "./types";

type Views = typeof import("@expo/ui/swift-ui") & typeof import("@expo/ui/swift-ui/modifiers");

export interface CartActivityProps extends CartActivity {
  /** A file that the widget can read. */
  photoPath?: string;
}

/**
 * How iOS draws the activity. The widget runs outside the app and gets this function as text: it sees what it is given and
 * the kit's views, which are global there, and nothing else of this file or the app.
 */
export function cartActivityLayout(cart: CartActivityProps): LiveActivityLayout {
  "widget";
  const kit = globalThis as unknown as Views;
  const { HStack, VStack, ZStack, Image, ProgressView, Spacer, Text } = kit;
  const { font, foregroundStyle, frame, lineLimit, monospacedDigit, padding } = kit;
  const { colors, hotelName, photoPath } = cart;
  const hold = { lower: new Date(cart.startAtMs), upper: new Date(cart.endAtMs) };
  const secondary = { type: "hierarchical", style: "secondary" } as const;

  // Left alone, a countdown is as wide as it may be.
  const countdown = (size: number, weight: "semibold" | "bold", color: string, width: number) => (
    <Text
      timerInterval={hold}
      countsDown
      modifiers={[
        font({ size, weight }),
        monospacedDigit(),
        foregroundStyle(color),
        kit.multilineTextAlignment("center"),
        frame({ width }),
      ]}
    />
  );

  return {
    banner: (
      <VStack spacing={12} modifiers={[padding({ all: 16 }), kit.activityBackgroundTint(colors.card)]}>
        <HStack spacing={12}>
          <ZStack>
            {/* The ring brings a countdown of its own, which can't be styled. */}
            <ProgressView
              timerInterval={hold}
              countsDown
              modifiers={[
                kit.progressViewStyle("circular"),
                kit.labelsHidden(),
                foregroundStyle("clear"),
                kit.tint(colors.accent),
                frame({ width: 50, height: 50 }),
              ]}
            />
            {countdown(13, "bold", colors.title, 44)}
          </ZStack>
          <VStack alignment="leading" spacing={2}>
            <Text
              modifiers={[
                font({ size: 11, weight: "heavy" }),
                kit.kerning(1.1),
                foregroundStyle(colors.accent),
              ]}
            >
              ZELMOR
            </Text>
            <Text
              modifiers={[font({ size: 16, weight: "bold" }), foregroundStyle(colors.title), lineLimit(1)]}
            >
              {cart.holdTitle}
            </Text>
            <Text
              modifiers={[
                font({ size: 12 }),
                foregroundStyle(colors.subtitle),
                lineLimit(1),
                kit.truncationMode("tail"),
              ]}
            >
              {hotelName}
            </Text>
          </VStack>
          <Spacer />
          {photoPath ? (
            <Image
              uiImage={photoPath}
              modifiers={[
                kit.resizable(),
                kit.aspectRatio({ contentMode: "fill" }),
                frame({ width: 52, height: 52 }),
                kit.clipShape("roundedRectangle", 12),
              ]}
            />
          ) : null}
        </HStack>
        <HStack modifiers={[padding({ vertical: 10 }), kit.background(colors.accent, kit.shapes.capsule())]}>
          <Spacer />
          <Text modifiers={[font({ size: 14, weight: "semibold" }), foregroundStyle(colors.onAccent)]}>
            {cart.ctaLabel}
          </Text>
          <Spacer />
        </HStack>
      </VStack>
    ),
    compactLeading: (
      <Text modifiers={[font({ size: 13, weight: "heavy" }), foregroundStyle(colors.accent)]}>Z</Text>
    ),
    compactTrailing: countdown(13, "semibold", colors.title, 44),
    minimal: countdown(11, "semibold", colors.title, 36),
    expandedLeading: (
      <Text modifiers={[font({ size: 15, weight: "heavy" }), foregroundStyle(colors.accent)]}>Zelmor</Text>
    ),
    expandedTrailing: countdown(15, "semibold", colors.title, 52),
    expandedBottom: (
      <VStack spacing={2}>
        <Text modifiers={[font({ size: 14, weight: "semibold" })]}>{cart.holdTitle}</Text>
        <Text modifiers={[font({ size: 12 }), foregroundStyle(secondary)]}>{hotelName}</Text>
      </VStack>
    ),
  };
}
