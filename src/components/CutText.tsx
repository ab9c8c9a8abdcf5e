import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText, type DSTextProps } from "@/design-system/text/DSText";

interface CutTextProps extends Pick<DSTextProps, "typo" | "color"> {
  text: string;
  /** How many of it stand there while it is closed. */
  numberOfLines: number;
  isOpen: boolean;
  /** The way to the rest and back. A text that fits into its lines has none. */
  children: ReactNode;
}

export function CutText({ text, numberOfLines, isOpen, typo, color, children }: CutTextProps) {
  const [wholeHeight, setWholeHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(Infinity);
  return (
    <>
      {/* Browsers don't tell the lines of a text: a copy out of sight tells how high the whole is. */}
      <View aria-hidden style={styles.outOfSight}>
        <DSText
          typo={typo}
          onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
          style={styles.whole}
        >
          {text}
        </DSText>
      </View>
      <DSText
        typo={typo}
        color={color}
        numberOfLines={isOpen ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => !isOpen && setCutHeight(nativeEvent.layout.height)}
      >
        {text}
      </DSText>
      {wholeHeight > cutHeight + 1 && children}
    </>
  );
}

const styles = StyleSheet.create({
  outOfSight: { position: "absolute", left: 0, right: 0, height: 0, overflow: "hidden" },
  // Phones measure what stands in a box of a given height as no higher than that, unless it lies apart.
  whole: { position: "absolute", left: 0, right: 0 },
});
