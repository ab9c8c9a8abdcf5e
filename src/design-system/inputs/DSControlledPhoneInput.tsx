import { useEffect, useEffectEvent, useRef } from "react";
import { useController, type FieldValues } from "react-hook-form";

import type { BoundField } from "./DSControlledInput";
import { DSPhoneInput, type DSPhoneInputProps } from "./DSPhoneInput";
import { fitToPhoneMask, getPhoneMask } from "./phoneNumbers";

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

  const refit = useEffectEvent(() => {
    // Written even when nothing changes, so that the form checks the number for the new country.
    if (value) field.onChange(fitToPhoneMask(value, getPhoneMask(selectedCountry)));
  });
  const shownCountry = useRef(selectedCountry);
  useEffect(() => {
    if (shownCountry.current === selectedCountry) return;
    shownCountry.current = selectedCountry;
    refit();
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
