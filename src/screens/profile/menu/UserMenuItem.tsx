import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { e2eA11yOverride } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { AuthData } from "@/stores/useAuthStore";

interface UserMenuItemProps {
  userData: AuthData;
  onPress: () => void;
}

const contentsHidden = e2eA11yOverride({
  accessible: false,
  importantForAccessibility: "no-hide-descendants",
  accessibilityElementsHidden: true,
});

export function UserMenuItem({ userData: { user }, onPress }: UserMenuItemProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.person} {...contentsHidden}>
        <UserAvatar guestFirstName={user.firstName} />
        <View style={styles.texts}>
          <DSText typo="title2" numberOfLines={1}>
            {user.firstName}
          </DSText>
          <DSText typo="captionLarge" color="shadowBlack60">
            {formatMessage({ id: "common.myProfile.personnalInformation" })}
          </DSText>
        </View>
      </View>
      <View {...contentsHidden}>
        <DSIcon name="chevron-right" size={16} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  person: { flex: 1, flexDirection: "row", alignItems: "center", gap: 4 },
  texts: { flex: 1, gap: 4 },
});
