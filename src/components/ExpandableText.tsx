import { useState } from "react";
import { View } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";

import { CutText } from "./CutText";

interface ExpandableTextProps {
  description: string;
  /** How many of it stand there at first. */
  numberOfLines: number;
}

/** A small text that is cut after some lines, with a way to the rest. */
export function ExpandableText({ description, numberOfLines }: ExpandableTextProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <CutText
        text={description}
        typo="body4_neutral"
        color="shadowBlack80"
        numberOfLines={numberOfLines}
        isOpen={isOpen}
      >
        <DSLink
          isUnderlined
          label={isOpen ? "common.equipments.see_less" : "common.seeMore"}
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
        />
      </CutText>
    </View>
  );
}
