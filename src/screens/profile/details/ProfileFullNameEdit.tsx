import { useRef } from "react";
import { StyleSheet, View, type TextInput } from "react-native";
import { z } from "zod";

import { nameRules } from "@/components/account-forms/accountRules";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import type { AuthData } from "@/stores/useAuthStore";

import { SaveButton } from "./SaveButton";
import { useDetailForm } from "./useDetailForm";
import { useProfileSave } from "./useProfileSave";

const schema = z.object(nameRules);

interface ProfileFullNameEditProps {
  userData: AuthData;
  onSaved: () => void;
}

export function ProfileFullNameEdit({ userData, onSaved }: ProfileFullNameEditProps) {
  const { firstName, lastName } = userData.user;
  const lastnameInput = useRef<TextInput>(null);
  const save = useProfileSave(userData, onSaved);
  const { control, submit } = useDetailForm(
    schema,
    { firstname: firstName ?? "", lastname: lastName ?? "" },
    ({ firstname, lastname }) => save({ firstName: firstname, lastName: lastname }),
  );

  return (
    <View style={styles.fields}>
      <DSControlledInput
        control={control}
        name="firstname"
        label="common.form.label.firstname"
        autoComplete="given-name"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => lastnameInput.current?.focus()}
      />
      <DSControlledInput
        control={control}
        name="lastname"
        inputRef={lastnameInput}
        label="common.form.label.lastname"
        autoComplete="family-name"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <SaveButton control={control} onPress={submit} />
    </View>
  );
}

// A field's own message lies in the gap below it.
const styles = StyleSheet.create({ fields: { gap: 32 } });
