import { useController, type Control } from "react-hook-form";
import { StyleSheet, View } from "react-native";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import type { ReviewValues } from "./reviewSchema";

interface SelectRateInputProps {
  /** The question, for screen readers. */
  label: string;
  /** 0 until the guest has answered. */
  value: number;
  onChange: (rating: number) => void;
  /** One past the highest rating. */
  maxRating?: number;
  /** Says under both ends what they mean. */
  hasLabels?: boolean;
  isDisabled?: boolean;
}

/** An answer from 1 up, as a row of buttons. */
export function SelectRateInput({
  label,
  value,
  onChange,
  maxRating = 11,
  hasLabels = true,
  isDisabled = false,
}: SelectRateInputProps) {
  const { formatMessage } = useIntl();
  const ratings = Array.from({ length: maxRating - 1 }, (_, index) => index + 1);
  return (
    <View style={[styles.input, isDisabled && styles.disabled]}>
      <View role="radiogroup" aria-label={label} style={styles.row}>
        {ratings.map((rating) => {
          const isChosen = rating === value;
          return (
            <Pressable
              key={rating}
              role="radio"
              aria-checked={isChosen}
              aria-label={String(rating)}
              disabled={isDisabled}
              onPress={() => onChange(rating)}
              style={[styles.rating, isChosen && styles.chosen]}
            >
              <DSText typo="title6" color={isChosen ? "pureCloud" : "shadowBlack"} maxFontSizeLocked>
                {String(rating)}
              </DSText>
            </Pressable>
          );
        })}
      </View>
      {hasLabels && (
        <View style={styles.ends}>
          <DSText typo="captionMedium" color="shadowBlack60">
            {formatMessage({ id: "hotel.reviews.global.rating.mediocre" })}
          </DSText>
          <DSText typo="captionMedium" color="shadowBlack60">
            {formatMessage({ id: "hotel.reviews.global.rating.exceptional" })}
          </DSText>
        </View>
      )}
    </View>
  );
}

interface ControlledSelectRateInputProps extends Omit<SelectRateInputProps, "value" | "onChange"> {
  control: Control<ReviewValues>;
  name: Extract<keyof ReviewValues, `${string}Rating`>;
}

export function ControlledSelectRateInput({ control, name, ...input }: ControlledSelectRateInputProps) {
  const { field } = useController({ control, name });
  return <SelectRateInput {...input} value={field.value} onChange={field.onChange} />;
}

const styles = StyleSheet.create({
  input: { gap: 8 },
  disabled: { opacity: 0.5 },
  row: { flexDirection: "row", gap: 4 },
  rating: {
    flex: 1,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.full,
  },
  chosen: { borderColor: colors.purpleDawn, backgroundColor: colors.purpleDawn },
  ends: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
});
