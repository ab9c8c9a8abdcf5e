import { useFormState, type Control, type FieldValues } from "react-hook-form";

import { DSButton } from "@/design-system/buttons/DSButton";
import { useIntl } from "@/i18n/intl";

interface SaveButtonProps<Values extends FieldValues> {
  control: Control<Values>;
  onPress: () => void;
}

/** Can be pressed while the form is right and not being saved. */
export function SaveButton<Values extends FieldValues>({ control, onPress }: SaveButtonProps<Values>) {
  const { formatMessage } = useIntl();
  const { isValid, isSubmitting } = useFormState({ control });
  return (
    <DSButton
      label={formatMessage({ id: "common.save" })}
      isInactive={!isValid || isSubmitting}
      isLoading={isSubmitting}
      onPress={onPress}
    />
  );
}
