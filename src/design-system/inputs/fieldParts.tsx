import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";

interface FieldLabelProps {
  text: string;
  /** See `useFieldName`. */
  id?: string;
  isDisabled?: boolean;
  testID?: string;
}

/** The title above a field. Screen readers get it from the field itself. */
export function FieldLabel({ text, id, isDisabled = false, testID }: FieldLabelProps) {
  return (
    <DSText
      nativeID={id}
      typo="captionLarge"
      color={isDisabled ? "shadowBlack40" : "shadowBlack80"}
      testID={testID && `${testID}_LABEL`}
      style={styles.label}
    >
      {text}
    </DSText>
  );
}

interface FieldErrorProps {
  text: string;
  style?: StyleProp<ViewStyle>;
}

export function FieldError({ text, style }: FieldErrorProps) {
  const spoken = useSpoken(text, "polite");
  return (
    <View {...spoken} style={[styles.error, style]}>
      <DSIcon name="circle-alert" color="watermelon" />
      <DSText typo="captionMedium" color="watermelon" style={styles.errorText}>
        {text}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
  error: { flexDirection: "row", alignItems: "flex-start", justifyContent: "flex-end", gap: 5, marginTop: 8 },
  errorText: { textAlign: "right" },
});
