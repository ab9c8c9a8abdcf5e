import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { MessagePage } from "@/components/pages/MessagePage";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

export function ReservationNotLoggedScreen() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  return (
    <View style={styles.page}>
      <SectionScreenHeader icon="booking" titleKey="common.myBookings" />
      <MessagePage
        title={formatMessage({ id: "find-booking-page.login-title" })}
        text={formatMessage({ id: "find-booking-page.login-subtitle" })}
        buttons={[
          { label: formatMessage({ id: "common.login" }), onPress: () => router.navigate("/profile/login") },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.pureCloud } });
