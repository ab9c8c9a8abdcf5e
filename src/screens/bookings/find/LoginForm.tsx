import { useNavigation, useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { getBookingToCancelOffline } from "@/api/bookings/getBookingToCancelOffline";
import { LoginModalBody } from "@/components/account-forms/LoginModalBody";
import { FormModal } from "@/components/pages/FormModal";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

/** The other way to the bookings. After the login the tab shows them by itself. */
export function LoginForm({ bookingRef }: { bookingRef?: string }) {
  const router = useRouter();
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const login = useDisclosure();

  /** A link named a booking; one that isn't the account's opens nothing. */
  async function openNamedBooking(bookingReference: string, email: string) {
    try {
      const { bookingUuid } = await getBookingToCancelOffline({ bookingReference, params: { email } });
      // A guest who went elsewhere while the answer was on its way stays there.
      if (!navigation.isFocused()) return;
      router.navigate({ pathname: "/reservation/details", params: { bookingUuid } });
    } catch (error) {
      if (getFailureKind(error) !== "refused") captureSentryError(error, "Error while finding a booking");
    }
  }

  return (
    <View style={styles.form}>
      <View style={styles.texts}>
        <DSText typo="title3" role="heading" aria-level={2}>
          {formatMessage({ id: "find-booking-page.login-title" })}
        </DSText>
        <DSText typo="body3_neutral">{formatMessage({ id: "find-booking-page.login-subtitle" })}</DSText>
      </View>
      <DSButton variant="outlined" label={formatMessage({ id: "common.login" })} onPress={login.open} />
      <FormModal label={formatMessage({ id: "common.login" })} isVisible={login.isOpen} onClose={login.close}>
        <LoginModalBody
          fromReservation
          onComplete={({ username }) => {
            if (bookingRef) void openNamedBooking(bookingRef, username);
          }}
        />
      </FormModal>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 }, texts: { gap: 8 } });
