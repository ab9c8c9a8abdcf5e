import { useRef, useState, type RefObject } from "react";
import { useWatch, type Control } from "react-hook-form";
import { StyleSheet, View, type TextInput } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSControlledPhoneInput } from "@/design-system/inputs/DSControlledPhoneInput";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { isInitialOnly, type SignupValues } from "./accountRules";

const ids = testIds.paymentTunnel.signUpBaseForm;

interface SignupBaseFormProps<Values extends SignupValues> {
  /** Of the form that owns these fields, and perhaps more. Their rules are `signupRules`. */
  control: Control<Values>;
  /** Of the phone field, ISO alpha-2. */
  selectedCountry: string;
  setSelectedCountry: (countryCode: string) => void;
  /** The field after these. */
  nextRef?: RefObject<TextInput | null>;
  /** Puts the names side by side where there is room. */
  isFromTunnel?: boolean;
}

/** Who somebody is and how to reach them: the same fields for an account and for a guest without one. */
export function SignupBaseForm<Values extends SignupValues>({
  selectedCountry,
  setSelectedCountry,
  nextRef,
  isFromTunnel = false,
  ...form
}: SignupBaseFormProps<Values>) {
  const { formatMessage } = useIntl();
  // Only these fields are touched here, whatever else the form holds.
  const control = form.control as unknown as Control<SignupValues>;
  const lastname = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);
  const nameInput = isFromTunnel ? styles.half : undefined;
  const [isNameFocused, setNameFocused] = useState(false);
  const nameFocus = { onFocus: () => setNameFocused(true), checkOnBlur: () => setNameFocused(false) };

  return (
    <View style={styles.fields}>
      <View style={isFromTunnel ? styles.row : styles.fields}>
        <View style={nameInput}>
          <DSControlledInput
            control={control}
            name="firstname"
            label="common.form.label.firstname"
            placeholder="common.form.placeholder.firstname"
            testID={ids.firstnameInput}
            autoComplete="given-name"
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => lastname.current?.focus()}
            {...nameFocus}
          />
        </View>
        <View style={nameInput}>
          <DSControlledInput
            control={control}
            name="lastname"
            inputRef={lastname}
            label="common.form.label.lastname"
            placeholder="common.form.placeholder.lastname"
            testID={ids.lastnameInput}
            autoComplete="family-name"
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => email.current?.focus()}
            {...nameFocus}
          />
        </View>
      </View>
      {!isNameFocused && <InitialHint control={control} />}
      <DSControlledInput
        control={control}
        name="email"
        inputRef={email}
        label="common.form.label.email"
        placeholder="common.email.example"
        testID={ids.emailInput}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phone.current?.focus()}
      />
      <View style={styles.phone}>
        <DSControlledPhoneInput
          control={control}
          name="phoneNumber"
          inputRef={phone}
          label="common.form.label.phoneNumber"
          testID={ids.phoneInput}
          selectedCountry={selectedCountry}
          onSelectCountry={setSelectedCountry}
          autoComplete="tel"
          returnKeyType={nextRef ? "next" : "done"}
          submitBehavior={nextRef ? "submit" : "blurAndSubmit"}
          onSubmitEditing={() => nextRef?.current?.focus()}
        />
        <View style={styles.notice}>
          <DSIcon name="check" size={16} color="smartBlue" />
          <DSText typo="captionMedium" color="smartBlue" style={styles.noticeText}>
            {formatMessage({ id: "common.register.phoneNumber.notice" })}
          </DSText>
        </View>
      </View>
    </View>
  );
}

/** No mistake, and nothing that holds the guest up. */
function InitialHint({ control }: { control: Control<SignupValues> }) {
  const { formatMessage } = useIntl();
  const [firstname, lastname] = useWatch({ control, name: ["firstname", "lastname"] });
  const isShown = isInitialOnly(firstname, lastname);
  const text = formatMessage({ id: "tunnel.identification.name.error" });
  const spoken = useSpoken(isShown && text, "polite");
  if (!isShown) return null;
  return (
    <View {...spoken} style={styles.hint}>
      <DSIcon name="circle-alert" size={16} color="shadowBlack60" />
      <DSText typo="captionMedium" color="shadowBlack60" style={styles.noticeText}>
        {text}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  // A field's own message lies in the gap below it.
  fields: { gap: 32, width: "100%" },
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 12, rowGap: 32 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  phone: { gap: 8 },
  notice: { flexDirection: "row", gap: 6 },
  noticeText: { flex: 1 },
  hint: { flexDirection: "row", gap: 6, marginTop: -20 },
});
