import { useLocalSearchParams } from "expo-router";
import { StyleSheet, View } from "react-native";

import { FormPage } from "@/components/pages/FormPage";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { colors } from "@/design-system/theme/tokens";

import { BookingForm } from "./BookingForm";
import { LoginForm } from "./LoginForm";

export function ReservationNotLoggedScreen() {
  /** The reference of a booking, where a link names one. */
  const { ref: bookingRef } = useLocalSearchParams<{ ref?: string }>();
  return (
    <View style={styles.page}>
      <SectionScreenHeader icon="booking" titleKey="common.myBookings" />
      <FormPage>
        <BookingForm bookingRef={bookingRef} />
        <View style={styles.rule} />
        <LoginForm bookingRef={bookingRef} />
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  rule: { height: 1, marginVertical: 32, backgroundColor: colors.shadowBlack10 },
});
