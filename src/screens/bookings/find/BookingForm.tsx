import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSControlledPhoneInput } from "@/design-system/inputs/DSControlledPhoneInput";
import { DSRadio } from "@/design-system/inputs/DSRadio";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { useBookingLookup } from "./useBookingLookup";

/** For guests who booked without an account, or who aren't signed in. */
export function BookingForm({ bookingRef }: { bookingRef?: string }) {
  const { formatMessage } = useIntl();
  const lookup = useBookingLookup(bookingRef);
  const { control, method, chooseMethod, canSubmit, submit } = lookup;

  return (
    <View style={styles.form}>
      <View style={styles.texts}>
        <DSText typo="title3" role="heading" aria-level={2}>
          {formatMessage({ id: "find-booking-page.not-logged-title" })}
        </DSText>
        <DSText typo="body3_neutral">{formatMessage({ id: "find-booking-page.not-logged-subtitle" })}</DSText>
      </View>
      <DSControlledInput
        control={control}
        name="bookingReference"
        label="common.form.label.reservation.number"
        placeholder="common.form.label.reservation.number"
        autoCorrect={false}
        autoCapitalize="characters"
        returnKeyType="done"
      />
      <View style={styles.proof}>
        <View role="radiogroup" style={styles.methods}>
          <DSRadio
            isStick
            label={formatMessage({ id: "common.form.label.email" })}
            value={method === "email"}
            onClick={() => chooseMethod("email")}
          />
          <DSRadio
            isStick
            label={formatMessage({ id: "common.form.label.phoneNumber" })}
            value={method === "phoneNumber"}
            onClick={() => chooseMethod("phoneNumber")}
          />
        </View>
        {method === "email" ? (
          <DSControlledInput
            key="email"
            control={control}
            name="email"
            aria-label={formatMessage({ id: "common.form.label.email" })}
            placeholder="common.email.example"
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="email"
            returnKeyType="search"
            onSubmitEditing={() => canSubmit && submit()}
          />
        ) : (
          <DSControlledPhoneInput
            key="phoneNumber"
            control={control}
            name="phoneNumber"
            aria-label={formatMessage({ id: "common.form.label.phoneNumber" })}
            selectedCountry={lookup.country}
            onSelectCountry={lookup.setCountry}
            autoComplete="tel"
            returnKeyType="search"
            onSubmitEditing={() => canSubmit && submit()}
          />
        )}
      </View>
      <View style={styles.send}>
        <DSButton
          label={formatMessage({ id: "account.booking.access.display.booking" })}
          isInactive={!canSubmit}
          isLoading={lookup.isSubmitting}
          onPress={submit}
        />
        {lookup.isNotFound && (
          <SpokenText typo="captionMedium" color="watermelon" style={styles.notFound}>
            {formatMessage({ id: "reservation.booking_not_found" })}
          </SpokenText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A field's own message lies in the gap below it.
  form: { gap: 32 },
  texts: { gap: 8 },
  proof: { gap: 8 },
  // Under one another where a language needs the room.
  methods: { flexDirection: "row", flexWrap: "wrap", columnGap: 28 },
  send: { gap: 12 },
  notFound: { textAlign: "center" },
});
