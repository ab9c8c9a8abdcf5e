import { useRef } from "react";
import type { Control } from "react-hook-form";
import { StyleSheet, View, type TextInput, type TextInputProps } from "react-native";

import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { FieldError } from "@/design-system/inputs/fieldParts";

import type { LoginValues } from "./loginSchema";

interface LoginFieldsProps extends Pick<TextInputProps, "onFocus"> {
  control: Control<LoginValues>;
  /** A finished text. */
  failure: string | null;
  onSubmit: () => void;
  onBlurred?: () => void;
  emailTestID: string;
  passwordTestID?: string;
}

export function LoginFields({
  control,
  failure,
  onSubmit,
  onFocus,
  onBlurred,
  emailTestID,
  passwordTestID,
}: LoginFieldsProps) {
  const passwordInput = useRef<TextInput>(null);

  return (
    <View style={styles.fields}>
      <DSControlledInput
        control={control}
        name="username"
        label="common.form.label.email"
        placeholder="common.email.example"
        testID={emailTestID}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="next"
        // The keyboard stays open for the password.
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
        onFocus={onFocus}
        checkOnBlur={onBlurred}
      />
      <DSControlledInput
        control={control}
        name="password"
        label="common.form.label.password"
        type="password"
        testID={passwordTestID}
        inputRef={passwordInput}
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
        onFocus={onFocus}
        checkOnBlur={onBlurred}
      />
      {failure && (
        <View role="alert" style={styles.failure}>
          <FieldError text={failure} style={styles.error} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A field's own message lies in the gap below it, and so does this one: nothing moves away from under a finger.
  fields: { gap: 32, width: "100%" },
  failure: { position: "absolute", top: "100%", left: 0, right: 0 },
  error: { justifyContent: "center" },
});
