import { useRouter } from "expo-router";
import { useFormState, type Control } from "react-hook-form";
import { StyleSheet, View } from "react-native";

import type { ReservationReviewDTO } from "@/api/schemas/bookings";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

import { ReviewPreview } from "./ReviewPreview";
import { CRITERIA, type ReviewValues } from "./reviewSchema";
import { ControlledSelectRateInput } from "./SelectRateInput";
import { useReviewForm } from "./useReviewForm";

const QUESTIONS: Record<(typeof CRITERIA)[number], { title: MessageId; subtitle: MessageId }> = {
  checkinRating: { title: "hotel.reviews.checkin", subtitle: "hotel-reviews.checkin-subtitle" },
  staffRating: { title: "hotel.reviews.staff", subtitle: "hotel-reviews.staff-subtitle" },
  roomCleanlinessRating: {
    title: "hotel.reviews.roomCleanliness",
    subtitle: "hotel-reviews.roomCleanliness-subtitle",
  },
  hotelFacilitiesRating: {
    title: "hotel.reviews.hotelFacilities",
    subtitle: "hotel-reviews.hotelFacilities-subtitle",
  },
  valueForMoneyRating: {
    title: "hotel.reviews.valueForMoney",
    subtitle: "hotel-reviews.valueForMoney-subtitle",
  },
};

interface HotelReviewFormProps {
  reviewUuid: string;
  review: ReservationReviewDTO;
}

export function HotelReviewForm({ reviewUuid, review }: HotelReviewFormProps) {
  const { formatMessage } = useIntl();
  const { control, isValid, isPublishing, isKept, submit } = useReviewForm(reviewUuid, review);
  const text = (id: MessageId) => formatMessage({ id });

  return (
    <View style={styles.form}>
      <View style={styles.part}>
        <View style={styles.names}>
          <View style={styles.name}>
            <DSControlledInput
              control={control}
              name="guestFirstName"
              label="common.form.label.firstname"
              placeholder="common.form.label.firstname"
              isDisabled={isKept}
            />
          </View>
          <View style={styles.name}>
            <DSControlledInput
              control={control}
              name="guestLastName"
              label="common.form.label.lastname"
              placeholder="common.form.label.lastname"
              isDisabled={isKept}
            />
          </View>
        </View>
        <DSText typo="body4_neutral" color="shadowBlack60">
          {text("review.reinsurance1.title")}
        </DSText>
      </View>

      <View style={styles.part}>
        <Heading id="review.form.global-rating-hotel" />
        <ControlledSelectRateInput
          control={control}
          name="recommendationRating"
          label={text("review.form.global-rating-hotel")}
          isDisabled={isKept}
        />
      </View>

      <View style={styles.criteria}>
        <Heading id="hotel.reviews.evaluate.your.stay" />
        {CRITERIA.map((name) => (
          <View key={name} style={styles.criterion}>
            <DSText typo="title6">{text(QUESTIONS[name].title)}</DSText>
            <DSText typo="body4_neutral" color="shadowBlack80">
              {text(QUESTIONS[name].subtitle)}
            </DSText>
            <ControlledSelectRateInput
              control={control}
              name={name}
              label={text(QUESTIONS[name].title)}
              maxRating={6}
              hasLabels={false}
              isDisabled={isKept}
            />
          </View>
        ))}
      </View>

      {!review.hasCustomerPromoterScore && (
        <View style={styles.part}>
          <Heading id="hotel-reviews.promoter-survey-title" />
          <DSText typo="body3_neutral" color="shadowBlack80">
            {text("hotel-reviews.promoter-survey-subtitle")}
          </DSText>
          <ControlledSelectRateInput
            control={control}
            name="promoterRating"
            label={text("hotel-reviews.promoter-survey-subtitle")}
            hasLabels={false}
          />
        </View>
      )}

      <View style={styles.part}>
        <Heading id="hotel.reviews.more.details" />
        <DSControlledInput
          control={control}
          name="guestComment"
          label="hotel.reviews.your.comment"
          placeholder="hotel.reviews.your.comment"
          infoText="review.resume.conditions"
          multipleLines
          numberOfLines={4}
          isDisabled={isKept}
        />
        <CommentHelp control={control} />
      </View>

      {!isKept && <ReviewPreview control={control} />}

      <DSButton
        label={text("hotel.reviews.publish.review.button")}
        isDisabled={!isValid || isPublishing}
        isLoading={isPublishing}
        onPress={submit}
      />
    </View>
  );
}

function Heading({ id }: { id: MessageId }) {
  const { formatMessage } = useIntl();
  return (
    <DSText typo="title4" role="heading" aria-level={2}>
      {formatMessage({ id })}
    </DSText>
  );
}

/** For a guest who has more to say than a review can hold. */
function CommentHelp({ control }: { control: Control<ReviewValues> }) {
  const router = useRouter();
  const { errors } = useFormState({ control, name: "guestComment" });
  if (!errors.guestComment) return null;
  return (
    <DSLink
      isUnderlined
      label="common.contact.customer.service"
      onPress={() => router.navigate("/reservation/csContact")}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: 32 },
  part: { gap: 12 },
  names: { flexDirection: "row", gap: 12 },
  name: { flex: 1 },
  criteria: { gap: 20 },
  criterion: { gap: 4 },
});
