import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { z } from "zod";

import { phoneNumberRule } from "@/components/account-forms/accountRules";
import { DSControlledPhoneInput } from "@/design-system/inputs/DSControlledPhoneInput";
import { readPhoneEntry, toE164 } from "@/design-system/inputs/phoneNumbers";
import { useIntl } from "@/i18n/intl";
import type { AuthData } from "@/stores/useAuthStore";

import { SaveButton } from "./SaveButton";
import { useDetailForm } from "./useDetailForm";
import { useProfileSave } from "./useProfileSave";

interface ProfilePhoneNumberEditProps {
  userData: AuthData;
  defaultCountryCode: string;
  onSaved: () => void;
}

export function ProfilePhoneNumberEdit({
  userData,
  defaultCountryCode,
  onSaved,
}: ProfilePhoneNumberEditProps) {
  const { formatMessage } = useIntl();
  const [first] = useState(() => readPhoneEntry(userData.user.phoneNumber ?? "", defaultCountryCode));
  const [country, setCountry] = useState(first.countryCode);
  const save = useProfileSave(userData, onSaved);
  const { control, submit } = useDetailForm(
    z.object({ phoneNumber: phoneNumberRule(country) }),
    { phoneNumber: first.number },
    ({ phoneNumber }) => save({ phoneNumber: toE164(phoneNumber, country) }),
  );

  return (
    <View style={styles.fields}>
      <DSControlledPhoneInput
        control={control}
        name="phoneNumber"
        // The row's title stands for a label.
        aria-label={formatMessage({ id: "common.form.label.phoneNumber" })}
        selectedCountry={country}
        onSelectCountry={setCountry}
        autoComplete="tel"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <SaveButton control={control} onPress={submit} />
    </View>
  );
}

// The field's own message lies in the gap below it.
const styles = StyleSheet.create({ fields: { gap: 32 } });
