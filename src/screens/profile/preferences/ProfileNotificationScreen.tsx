import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ToggleSwitch } from "@/components/ToggleSwitch";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { updateNewsletter } from "@/services/auth/updateNewsletter";
import type { AuthData } from "@/stores/useAuthStore";

/** The switch of the newsletter. */
export function ProfileNotificationScreen({ userData }: { userData: AuthData }) {
  const { formatMessage } = useIntl();
  /** What the guest has switched to, while the server hasn't answered to all of it. */
  const [wishes, setWishes] = useState<readonly boolean[]>([]);
  const isOn = wishes.at(-1) ?? Boolean(userData.user.newsletterSubscription);
  const label = formatMessage({ id: "myProfile.newsletter.toggleOption" });

  async function toggle(): Promise<void> {
    setWishes((earlier) => [...earlier, !isOn]);
    await updateNewsletter(!isOn);
    // Answers come in the order of the switches. After the last one, what is kept counts.
    setWishes(([, ...later]) => later);
  }

  return (
    <View style={styles.form}>
      <DSText typo="body3_neutral">{formatMessage({ id: "myProfile.newsletter.text" })}</DSText>
      <View style={styles.option}>
        <DSText typo="body3_focus" style={styles.label}>
          {label}
        </DSText>
        <ToggleSwitch isActive={isOn} label={label} onToggle={() => void toggle()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  option: { flexDirection: "row", alignItems: "center", gap: 12 },
  label: { flex: 1 },
});
