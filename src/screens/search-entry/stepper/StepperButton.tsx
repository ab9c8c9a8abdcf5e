import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import type { Step } from "./stepperSearch";

interface StepperButtonProps {
  step: Step;
  isLastStep: boolean;
  /** The guest asks for something to be included in the stay. */
  hasWishes: boolean;
  /** The search begins by itself in a moment. */
  isWaiting: boolean;
  onPress: () => void;
}

/** Leads to the next step and, from the last one, to the results. */
export function StepperButton({ step, isLastStep, hasWishes, isWaiting, onPress }: StepperButtonProps) {
  const { formatMessage } = useIntl();
  const isValidation = step === "date" && !isLastStep;
  const isForRoomsOnly = step === "refine" && !hasWishes;
  const labelId = isValidation
    ? "common.button.label.validate"
    : isForRoomsOnly
      ? "search-stepper-form.only-room-cta"
      : "common.menu.search";
  return (
    <View style={styles.footer}>
      <DSButton
        testID={testIds.searchMap.searchView.submitBtn}
        label={formatMessage({ id: labelId })}
        leftIcon={isValidation ? undefined : "search"}
        variant={isForRoomsOnly ? "outlined" : "primary"}
        isLoading={isWaiting}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.pureCloud },
});
