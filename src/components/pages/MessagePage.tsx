import type { ReactNode } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

import { DSButton, type DSButtonProps } from "@/design-system/buttons/DSButton";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

export interface MessagePageProps extends ViewProps {
  /** Only where there is room for it. */
  picture?: ReactNode;
  title: string;
  text?: string;
  /** Something went wrong: guests hear of it at once. */
  isAlert?: boolean;
  /** The first is the one to press, unless it says otherwise. */
  buttons?: readonly Pick<DSButtonProps, "label" | "onPress" | "isLoading" | "testID" | "variant">[];
}

/**
 * What a screen, or a part of one, says in place of its content: nothing there, not to be had. It fills the place that
 * it is given and stays in the middle.
 */
export function MessagePage({
  picture,
  title,
  text,
  buttons = [],
  isAlert = false,
  style,
  ...view
}: MessagePageProps) {
  const spoken = useSpoken(isAlert && [title, text]);
  return (
    <View {...view} {...(isAlert ? spoken : undefined)} style={[styles.page, style]}>
      {picture}
      <View style={styles.texts}>
        <DSText typo="title6" role="heading" style={styles.centred}>
          {title}
        </DSText>
        {!!text && (
          <DSText typo="body3_neutral" style={styles.centred}>
            {text}
          </DSText>
        )}
      </View>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <DSButton
              key={button.label}
              size="small"
              variant={index === 0 ? "primary" : "outlined"}
              style={styles.button}
              {...button}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 32,
    backgroundColor: colors.pureCloud,
  },
  texts: { gap: 8 },
  centred: { textAlign: "center" },
  buttons: { gap: 16 },
  button: { width: "auto", minWidth: 160 },
});
