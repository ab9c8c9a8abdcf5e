import { useState, type Ref } from "react";
import { StyleSheet, TextInput, View, type TextInputProps } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { useGuestSettings } from "@/design-system/guestSettings";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { growingText } from "@/design-system/text/growingText";
import { colors, fonts, radius } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";

import { canRewriteTyping } from "./canRewriteTyping";
import { FieldError, FieldLabel } from "./fieldParts";
import { useFieldName } from "./useFieldName";

/** The texts are message ids; a finished text isn't in the catalogue and is shown as it is. */
export interface DSInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  label?: string;
  infoText?: string;
  helperText?: string;
  error?: string;
  isDisabled?: boolean;
  multipleLines?: boolean;
  type?: "text" | "password" | (string & {});
  /** Its label is a finished text. */
  innerButton?: { label: string; onPress: () => void };
  /** Shows the value in upper case; on Android, what is being typed once the field is left. */
  capitalize?: boolean;
  /** Puts the symbol of the guest's currency before the text. */
  displayCurrency?: boolean;
}

export function DSInput({
  ref,
  value,
  placeholder,
  label,
  infoText,
  helperText,
  error,
  isDisabled = false,
  multipleLines = false,
  type = "text",
  innerButton,
  capitalize = false,
  displayCurrency = false,
  testID,
  "aria-label": ariaLabel,
  onFocus,
  onBlur,
  ...fieldProps
}: DSInputProps) {
  const intl = useIntl();
  const isPassword = type === "password";
  const [isFocused, setFocused] = useState(false);
  const [isSecure, setSecure] = useState(isPassword);
  const translate = (id: string) => intl.formatMessage({ id });
  const showsCapitals = capitalize && (canRewriteTyping || !isFocused);
  const labelText = label && translate(label);
  const example = isPassword ? "••••••••" : placeholder && translate(placeholder);
  const name = useFieldName(labelText, example, ariaLabel);
  const contentColor = isDisabled ? "shadowBlack40" : "shadowBlack";

  return (
    <View style={[styles.field, isDisabled && styles.disabled]}>
      {!!labelText && (
        <FieldLabel text={labelText} id={name.labelId} isDisabled={isDisabled} testID={testID} />
      )}
      {!!infoText && (
        <DSText typo="body4_neutral" color="shadowBlack80" style={styles.info}>
          {translate(infoText)}
        </DSText>
      )}
      <View
        style={[
          styles.box,
          multipleLines ? styles.tallBox : styles.lineBox,
          { borderColor: colors[borderColor({ isDisabled, hasError: !!error, isFocused })] },
        ]}
      >
        {displayCurrency && <CurrencyPrefix />}
        <TextInput
          ref={ref}
          testID={testID && `${testID}_INPUT`}
          {...name.props}
          value={showsCapitals && value ? toCapitals(value, intl.locale) : value}
          autoCapitalize={capitalize ? "characters" : isPassword ? "none" : undefined}
          // A password that is shown is corrected like any other text, and iPhones' other keyboards turn its ' into ’.
          autoCorrect={isPassword ? false : undefined}
          keyboardType={isPassword ? "ascii-capable" : undefined}
          inputAccessoryViewButtonLabel={translate("common.cta.ok")}
          secureTextEntry={isSecure}
          placeholderTextColor={colors.shadowBlack40}
          editable={!isDisabled}
          multiline={multipleLines}
          {...growingText(
            [styles.text, { color: colors[contentColor] }, multipleLines && styles.tallText],
            1,
          )}
          {...fieldProps}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
        />
        {isPassword && !multipleLines && (
          <Touchable
            role="switch"
            aria-checked={!isSecure}
            aria-label={labelText}
            hitSlop={10}
            onPress={() => setSecure(!isSecure)}
          >
            <DSIcon name={isSecure ? "eye-close" : "eye"} size={24} color={contentColor} />
          </Touchable>
        )}
        {innerButton && (
          <Touchable hitSlop={14} onPress={innerButton.onPress}>
            <DSText color="purpleDawn" style={styles.innerButton}>
              {innerButton.label}
            </DSText>
          </Touchable>
        )}
      </View>
      {helperText && !error && (
        <DSText typo="captionMedium" color="shadowBlack40" style={styles.helper}>
          {translate(helperText)}
        </DSText>
      )}
      {/* Under a single line, without a helper text, it lies over the room that forms leave there. */}
      {!!error && (
        <FieldError text={translate(error)} style={!helperText && !multipleLines && styles.overlaidError} />
      )}
    </View>
  );
}

function borderColor(state: { isDisabled: boolean; hasError: boolean; isFocused: boolean }) {
  if (state.isDisabled) return "shadowBlack40";
  if (state.hasError) return "watermelon";
  return state.isFocused ? "shadowBlack" : "shadowBlack20";
}

function CurrencyPrefix() {
  const intl = useIntl();
  const { currency } = useGuestSettings();
  if (!currency) return null;
  const zero = intl.formatNumber(0, {
    style: "currency",
    currency,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  });
  return <DSText typo="formLarge" color="shadowBlack">{`${zero.replace("0", "").trim()} `}</DSText>;
}

const styles = StyleSheet.create({
  field: { width: "100%" },
  disabled: { opacity: 0.5 },
  info: { marginBottom: 16 },
  box: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 8,
    borderWidth: 1,
    paddingHorizontal: 14,
  },
  lineBox: { alignItems: "center", minHeight: 48, borderRadius: 24 },
  tallBox: {
    alignItems: "flex-start",
    minHeight: 111,
    borderRadius: radius.sm,
    paddingTop: 8,
    paddingBottom: 10,
  },
  text: {
    ...fonts.formLarge,
    lineHeight: 21,
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    textAlignVertical: "center",
    // The border of the box shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  tallText: { textAlignVertical: "top" },
  innerButton: { fontSize: 12, lineHeight: 16, fontWeight: "500", textDecorationLine: "underline" },
  helper: { marginTop: 8 },
  overlaidError: { position: "absolute", top: "100%", left: 0, right: 0 },
});
