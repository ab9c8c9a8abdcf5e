import { useController, useWatch, type Control } from "react-hook-form";
import { StyleSheet, View } from "react-native";

import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { getMeanRating } from "./meanRating";
import { PreviewCommentCard } from "./PreviewCommentCard";
import { CRITERIA, type ReviewValues } from "./reviewSchema";

/** How the comment will look, and under which name. */
export function ReviewPreview({ control }: { control: Control<ReviewValues> }) {
  const { formatMessage } = useIntl();
  const [firstName, comment] = useWatch({ control, name: ["guestFirstName", "guestComment"] });
  const { mean, label } = getMeanRating(useWatch({ control, name: CRITERIA }));
  const { field } = useController({ control, name: "showsFirstName" });
  // Without a first name there is nothing to choose between.
  if (!comment || (!firstName && field.value)) return null;
  return (
    <View style={styles.preview}>
      <DSText typo="title4" role="heading" aria-level={2}>
        {formatMessage({ id: "hotel.reviews.my.review.preview" })}
      </DSText>
      <DSCheckbox
        size="small"
        label={formatMessage({ id: "hotel.reviews.checkbox.label" })}
        value={field.value}
        onClick={field.onChange}
      />
      <PreviewCommentCard
        firstName={firstName}
        ratingText={`${mean}/5 ${formatMessage({ id: label })}`}
        comment={comment}
        isNotAnonymous={field.value}
      />
    </View>
  );
}

const styles = StyleSheet.create({ preview: { gap: 8 } });
