import type { FieldValues } from "react-hook-form";

import { DSControlledInput, type BoundField } from "@/design-system/inputs/DSControlledInput";
import type { DSInputProps } from "@/design-system/inputs/DSInput";

interface NewPasswordInputProps<Values extends FieldValues>
  extends BoundField<Values>, Pick<DSInputProps, "label" | "returnKeyType" | "testID"> {
  /** The screen itself says what a password must hold. */
  isExplained?: boolean;
  /** From the keyboard. */
  onSubmit: () => void;
}

/** For a password that is being chosen. Its rule is `newPasswordRule`. */
export function NewPasswordInput<Values extends FieldValues>({
  isExplained = false,
  onSubmit,
  ...input
}: NewPasswordInputProps<Values>) {
  return (
    <DSControlledInput
      returnKeyType="done"
      {...input}
      helperText={isExplained ? undefined : "common.form.register.password.rules.message"}
      type="password"
      autoComplete="new-password"
      onSubmitEditing={onSubmit}
    />
  );
}
