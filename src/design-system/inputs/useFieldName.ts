import { useId } from "react";
import { Platform, type TextInputProps } from "react-native";

import { useScreenReader } from "@/design-system/speech/useScreenReader";

interface FieldName {
  /** For the label's `nativeID`. */
  labelId?: string;
  props: Pick<TextInputProps, "aria-label" | "accessibilityLabelledBy" | "placeholder">;
}

/**
 * Tells screen readers what a field is for. Android's reads an example in an empty field as if it were typed, and leaves out
 * an `aria-label` once something is.
 */
export function useFieldName(label?: string, placeholder?: string, ariaLabel?: string): FieldName {
  const id = useId();
  const isHeard = useScreenReader();
  if (Platform.OS !== "android") return { props: { "aria-label": ariaLabel ?? label, placeholder } };
  return {
    labelId: id,
    props: {
      "aria-label": ariaLabel,
      accessibilityLabelledBy: label ? id : undefined,
      placeholder: isHeard && (label || ariaLabel) ? undefined : placeholder,
    },
  };
}
