import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";

interface ExpandableTextProps {
  description: string;
  /** How many of it stand there at first. */
  numberOfLines: number;
}

/** A small text that is cut after some lines, with a way to the rest. */
export function ExpandableText({ description, numberOfLines }: ExpandableTextProps) {
  const [isOpen, setOpen] = useState(false);
  const [wholeHeight, setWholeHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(Infinity);
  return (
    <View>
      {/* Browsers don't tell the lines of a text: a copy out of sight tells how high the whole is. */}
      <DSText
        aria-hidden
        typo="body4_neutral"
        onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
        style={styles.copy}
      >
        {description}
      </DSText>
      <DSText
        typo="body4_neutral"
        color="shadowBlack80"
        numberOfLines={isOpen ? undefined : numberOfLines}
        onLayout={({ nativeEvent }) => !isOpen && setCutHeight(nativeEvent.layout.height)}
      >
        {description}
      </DSText>
      {wholeHeight > cutHeight + 1 && (
        <DSLink
          isUnderlined
          label={isOpen ? "common.equipments.see_less" : "common.seeMore"}
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { position: "absolute", left: 0, right: 0, opacity: 0, pointerEvents: "none" },
});
