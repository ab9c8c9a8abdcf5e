import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { useStepRoom } from "../useStepRoom";
import { SubstepNumber } from "./SubstepNumber";

interface SlideProps {
  picture: ReactNode;
  number: number;
  subtitle: string;
  subtitleTestID: string;
  children?: ReactNode;
}

/** A picture with what it shows beneath it. */
export function Slide({ picture, number, subtitle, subtitleTestID, children }: SlideProps) {
  const { isShort } = useStepRoom();
  return (
    <View style={[styles.slide, { width: useAppWindowWidth() }]}>
      {picture}
      <View style={[styles.block, isShort && styles.short]}>
        <SubstepNumber number={number} />
        <DSText
          typo="title2"
          role="heading"
          maxFontSizeLocked={false}
          testID={subtitleTestID}
          style={styles.subtitle}
        >
          {subtitle}
        </DSText>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flexGrow: 1, overflow: "hidden" },
  block: { paddingTop: 20, paddingHorizontal: 40, gap: 20, alignItems: "center" },
  short: { paddingTop: 12, paddingHorizontal: 20, gap: 8 },
  subtitle: { textAlign: "center" },
});
