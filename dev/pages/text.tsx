/*
 * Shows the theme's text styles, colours, gradients and shadows by walking through the token
 * objects themselves. A token added to one of them therefore appears here without a change to this
 * page, labelled with its own key. The radial gradient and the gradient text are written out by
 * hand, since they aren't entries of those objects.
 */
import { StyleSheet, View } from "react-native";

import { DSGradient } from "@/design-system/display/DSGradient";
import { Gradient } from "@/design-system/display/Gradient";
import { DSText } from "@/design-system/text/DSText";
import { GradientText } from "@/design-system/text/GradientText";
import {
  colors,
  fonts,
  gradients,
  shadows,
  type ColorToken,
  type GradientVariant,
  type ShadowLevel,
  type TypoVariant,
} from "@/design-system/theme/tokens";

import { Example } from "../kit/Example";

export const title = "Text, colours, gradients";

export default function TextPage() {
  // Object.keys is typed as string[], so the keys are cast back to their token types before they
  // serve as props or indexes. Shadow levels are numbers in the type but strings as keys, hence
  // Number(level) for the lookup, while the string itself serves as key and label. The last two
  // gradient examples sit in boxes of fixed height.
  return (
    <>
      <Example title="Text styles">
        {(Object.keys(fonts) as TypoVariant[]).map((typo) => (
          <DSText key={typo} typo={typo}>{`${typo} · Größe`}</DSText>
        ))}
      </Example>
      <Example title="Colours" isRow>
        {(Object.keys(colors) as ColorToken[]).map((color) => (
          <View key={color} style={styles.colour}>
            <View style={[styles.swatch, { backgroundColor: colors[color] }]} />
            <DSText typo="captionNeutral">{color}</DSText>
          </View>
        ))}
      </Example>
      <Example title="Gradients">
        {(Object.keys(gradients) as GradientVariant[]).map((variant) => (
          <Gradient key={variant} variant={variant} style={styles.gradient}>
            <DSText typo="captionMedium">{variant}</DSText>
          </Gradient>
        ))}
        <View style={{ height: 48 }}>
          <DSGradient centerColor={colors.sunshineYellow} borderColor="#F65E36" radius="md">
            <DSText typo="captionMedium">radial</DSText>
          </DSGradient>
        </View>
        <View style={{ height: 44 }}>
          <GradientText variant="primary" typo="headline2">
            By the day
          </GradientText>
        </View>
      </Example>
      <Example title="Shadows" isRow>
        {Object.keys(shadows).map((level) => (
          <View key={level} style={[styles.raised, shadows[Number(level) as ShadowLevel]]}>
            <DSText typo="captionMedium">{level}</DSText>
          </View>
        ))}
      </Example>
    </>
  );
}

/**
 * The border keeps a swatch visible when its colour is close to that of the page behind it.
 */
const styles = StyleSheet.create({
  colour: { width: 105, gap: 4 },
  swatch: { height: 32, borderRadius: 5, borderWidth: 1, borderColor: colors.shadowBlack10 },
  gradient: { padding: 8, borderRadius: 10 },
  raised: {
    width: 70,
    height: 70,
    borderRadius: 10,
    backgroundColor: colors.pureCloud,
    alignItems: "center",
    justifyContent: "center",
  },
});
