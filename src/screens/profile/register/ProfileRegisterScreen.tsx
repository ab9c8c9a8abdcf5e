import { useNavigation } from "expo-router";
import { useRef } from "react";
import { useController } from "react-hook-form";
import { StyleSheet, View, type TextInput } from "react-native";

import { FormError } from "@/components/account-forms/FormError";
import { NewPasswordInput } from "@/components/account-forms/NewPasswordInput";
import { SignupBaseForm } from "@/components/account-forms/SignupBaseForm";
import { FormPage } from "@/components/pages/FormPage";
import { PageTitle } from "@/components/pages/PageTitle";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { leaveProfile } from "../leaveProfile";
import { useRegisterForm } from "./useRegisterForm";

const REGISTER_REASSURANCES = [
  { icon: "concept_fill", text: "common.auth.register.reinsurance.1" },
  { icon: "heart", text: "common.auth.register.reinsurance.2" },
  { icon: "booking", text: "common.auth.register.reinsurance.3" },
] as const;

const ids = testIds.profile.register;

export function ProfileRegisterScreen() {
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const password = useRef<TextInput>(null);
  const { control, country, setCountry, failure, isSubmitting, canSubmit, submit } = useRegisterForm(() => {
    // A guest who went elsewhere while the answer was on its way stays there.
    if (navigation.isFocused()) leaveProfile(navigation);
  });

  return (
    <FormPage>
      <PageTitle>{formatMessage({ id: "common.auth.register.create.account" })}</PageTitle>
      <View style={styles.reassurances}>
        {REGISTER_REASSURANCES.map(({ icon, text }) => (
          <View key={text} style={styles.reassurance}>
            <DSIcon name={icon} size={20} color="purpleDawn" />
            <DSText typo="body3_neutral" style={styles.text}>
              {formatMessage({ id: text })}
            </DSText>
          </View>
        ))}
      </View>
      <View style={styles.fields}>
        <SignupBaseForm
          control={control}
          selectedCountry={country}
          setSelectedCountry={setCountry}
          nextRef={password}
        />
        <NewPasswordInput
          control={control}
          name="password"
          inputRef={password}
          label="common.form.label.password"
          testID={ids.passwordInput}
          onSubmit={() => canSubmit && submit()}
        />
        <Newsletter control={control} />
        <FormError text={failure} />
        <DSButton
          testID={ids.submitBtn}
          label={formatMessage({ id: "common.button.validate.label" })}
          isInactive={!canSubmit}
          isLoading={isSubmitting}
          onPress={submit}
        />
      </View>
    </FormPage>
  );
}

type FormControl = ReturnType<typeof useRegisterForm>["control"];

function Newsletter({ control }: { control: FormControl }) {
  const { formatMessage } = useIntl();
  const { field } = useController({ control, name: "newsletterStatus" });
  return (
    <DSCheckbox
      size="small"
      testID={ids.subscribeCheckbox}
      label={formatMessage({ id: "common.checkbox.subscribe.consent" })}
      value={field.value}
      onClick={field.onChange}
    />
  );
}

const styles = StyleSheet.create({
  reassurances: {
    gap: 12,
    marginVertical: 24,
    padding: 16,
    borderRadius: radius.sm,
    backgroundColor: colors.purpleWhiteLight,
  },
  reassurance: { flexDirection: "row", alignItems: "center", gap: 12 },
  text: { flex: 1 },
  // A field's own message lies in the gap below it.
  fields: { gap: 32 },
});
