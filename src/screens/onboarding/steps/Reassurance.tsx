import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import type { TypoVariant } from "@/design-system/theme/tokens";

import { BenefitDrawing, type Benefit } from "../drawings/BenefitDrawing";

interface ReassuranceProps {
  benefit: Benefit;
  pictureSize?: number;
  title: string;
  description: string;
  descriptionTypo?: TypoVariant;
}

/** One thing that guests gain. */
export function Reassurance({
  benefit,
  pictureSize = 45,
  title,
  description,
  descriptionTypo = "body3_neutral",
}: ReassuranceProps) {
  return (
    <View style={styles.column}>
      <BenefitDrawing benefit={benefit} size={pictureSize} />
      <DSText typo="title4" maxFontSizeLocked={false} style={[styles.text, styles.title]}>
        {title}
      </DSText>
      <DSText typo={descriptionTypo} maxFontSizeLocked={false} style={styles.text}>
        {description}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center" },
  text: { textAlign: "center" },
  title: { marginTop: 12 },
});
