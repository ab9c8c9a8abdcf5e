import { useRef, useState, type Ref } from "react";
import { StyleSheet, TextInput, View, type TextInputProps } from "react-native";

import { growingText } from "@/design-system/text/growingText";
import { colors, fonts } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { CountryPicker } from "./CountryPicker";
import { FieldError, FieldLabel } from "./fieldParts";
import { keepCaret } from "./keepCaret";
import { getPhoneMask, readPhoneEntry } from "./phoneNumbers";
import { useFieldName } from "./useFieldName";

export interface DSPhoneInputProps extends Omit<TextInputProps, "placeholder"> {
  ref?: Ref<TextInput>;
  /** A message id or a finished text, as `error`. */
  label?: string;
  error?: string;
  /** ISO alpha-2. */
  selectedCountry: string;
  onSelectCountry: (countryCode: string) => void;
}

/** A phone number, grouped as the chosen country writes it while it is typed. A calling code chooses the country. */
export function DSPhoneInput({
  ref,
  label,
  error,
  selectedCountry,
  onSelectCountry,
  onChangeText,
  onFocus,
  onBlur,
  testID,
  "aria-label": ariaLabel,
  ...fieldProps
}: DSPhoneInputProps) {
  const { formatMessage } = useIntl();
  const [isFocused, setFocused] = useState(false);
  const isUngrouped = useRef(false);
  const labelText = label && formatMessage({ id: label });
  const name = useFieldName(labelText, getPhoneMask(selectedCountry).replaceAll("9", "x"), ariaLabel);

  function group(text: string) {
    const { number, countryCode } = readPhoneEntry(text, selectedCountry);
    if (countryCode !== selectedCountry) onSelectCountry(countryCode);
    onChangeText?.(number);
  }

  return (
    <View style={styles.field}>
      {!!labelText && <FieldLabel text={labelText} id={name.labelId} testID={testID} />}
      <View style={styles.row}>
        <CountryPicker selectedCountry={selectedCountry} onSelectCountry={onSelectCountry} />
        <View style={[styles.box, isFocused && styles.focused, !!error && styles.wrong]}>
          <TextInput
            ref={ref}
            testID={testID}
            {...name.props}
            placeholderTextColor="#BCBCBC"
            selectionColor={colors.hotTangerine}
            keyboardType="phone-pad"
            inputAccessoryViewButtonLabel={formatMessage({ id: "common.cta.ok" })}
            autoCapitalize="none"
            autoCorrect={false}
            {...growingText(styles.text, 1)}
            {...fieldProps}
            onChange={(event) => {
              isUngrouped.current = keepCaret(event);
            }}
            onChangeText={(text) => (isUngrouped.current ? onChangeText?.(text) : group(text))}
            onEndEditing={({ nativeEvent }) => {
              if (isUngrouped.current) group(nativeEvent.text);
              isUngrouped.current = false;
            }}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
          />
        </View>
      </View>
      {!!error && <FieldError text={formatMessage({ id: error })} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: "100%" },
  row: { flexDirection: "row", gap: 8 },
  box: {
    flex: 1,
    minWidth: 0,
    height: 48,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: 24,
    paddingLeft: 22,
    paddingRight: 14,
  },
  focused: { borderColor: colors.shadowBlack },
  wrong: { borderColor: colors.watermelon },
  text: {
    ...fonts.formLarge,
    flex: 1,
    padding: 0,
    textAlignVertical: "center",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
