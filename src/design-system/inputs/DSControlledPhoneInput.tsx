import { useEffect, useEffectEvent, useRef } from "react";
import { useController, type FieldValues } from "react-hook-form";

import type { BoundField } from "./DSControlledInput";
import { DSPhoneInput, type DSPhoneInputProps } from "./DSPhoneInput";

interface DSControlledPhoneInputProps<Values extends FieldValues>
  extends BoundField<Values>, Omit<DSPhoneInputProps, "ref" | "value" | "onChangeText" | "error"> {}

/** A `DSPhoneInput` that shows and writes one field of a form. */
export function DSControlledPhoneInput<Values extends FieldValues>({
  control,
  name,
  inputRef,
  selectedCountry,
  onBlur,
  ...inputProps
}: DSControlledPhoneInputProps<Values>) {
  const { field, fieldState } = useController({ control, name });
  const value: string = field.value ?? "";
  // Read at every draw: the form tells a field about its errors only if the field has asked.
  const error = fieldState.error?.message;

  // The number stays as it is; written again, it is checked for the new country.
  const checkAgain = useEffectEvent(() => {
    if (value) field.onChange(value);
  });
  const shownCountry = useRef(selectedCountry);
  useEffect(() => {
    if (shownCountry.current === selectedCountry) return;
    shownCountry.current = selectedCountry;
    checkAgain();
  }, [selectedCountry]);

  return (
    <DSPhoneInput
      {...inputProps}
      ref={inputRef}
      selectedCountry={selectedCountry}
      value={value}
      onChangeText={field.onChange}
      // An empty field shows no error, even one that must be filled in.
      error={value ? error : undefined}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
