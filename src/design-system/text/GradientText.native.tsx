import MaskedView from "@react-native-masked-view/masked-view";
import { StyleSheet, View } from "react-native";

import { Gradient } from "@/design-system/display/Gradient";

import { DSText } from "./DSText";
import type { GradientTextProps } from "./GradientText.types";

/** Text whose letters are cut out of a gradient. */
export function GradientText({ variant, containerStyle, testID, ...textProps }: GradientTextProps) {
  return (
    <MaskedView
      testID={testID}
      style={[styles.container, containerStyle]}
      maskElement={
        <View aria-hidden style={styles.mask}>
          <DSText {...textProps} />
        </View>
      }
    >
      <Gradient variant={variant} style={styles.gradient}>
        {/* Unseen: it makes the gradient as high as the text, and screen readers find the words here. */}
        <DSText {...textProps} style={[textProps.style, styles.unseen]} />
      </Gradient>
    </MaskedView>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row" },
  mask: { flex: 1, backgroundColor: "transparent", alignItems: "center", justifyContent: "center" },
  gradient: { flex: 1, alignItems: "center", justifyContent: "center" },
  unseen: { color: "transparent" },
});
