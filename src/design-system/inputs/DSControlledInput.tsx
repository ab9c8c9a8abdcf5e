import type { Ref } from "react";
import { useController, type Control, type FieldPath, type FieldValues } from "react-hook-form";
import type { TextInput } from "react-native";

import { DSInput, type DSInputProps } from "./DSInput";

/** What a form's page hands to each of its fields; docs/add-a-form.md tells how to read the form's state beside them. */
export interface BoundField<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  inputRef?: Ref<TextInput>;
}

interface DSControlledInputProps<Values extends FieldValues>
  extends BoundField<Values>, Omit<DSInputProps, "ref" | "value" | "onChangeText" | "error" | "onBlur"> {
  /** Runs after the field has been marked as left. */
  checkOnBlur?: () => void;
}

/** A `DSInput` that shows and writes one field of a form. */
export function DSControlledInput<Values extends FieldValues>({
  control,
  name,
  inputRef,
  checkOnBlur,
  ...inputProps
}: DSControlledInputProps<Values>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <DSInput
      {...inputProps}
      ref={inputRef}
      value={field.value}
      onChangeText={field.onChange}
      error={fieldState.error?.message}
      onBlur={() => {
        field.onBlur();
        checkOnBlur?.();
      }}
    />
  );
}
