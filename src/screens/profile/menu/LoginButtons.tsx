import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { Touchable } from "@/design-system/buttons/Touchable";
import { Gradient } from "@/design-system/display/Gradient";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface LoginButtonsProps {
  onLogin: () => void;
  onRegister: () => void;
}

export function LoginButtons({ onLogin, onRegister }: LoginButtonsProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.column}>
      <Touchable onPress={onLogin} testID={testIds.profile.loginEntryBtn} style={styles.login}>
        <Gradient variant="generic" style={styles.gradient}>
          <DSText typo="title4">{formatMessage({ id: "common.myProfile.connexion" })}</DSText>
        </Gradient>
      </Touchable>
      <DSButton
        variant="outlined"
        label={formatMessage({ id: "common.auth.register.create.account" })}
        onPress={onRegister}
        testID={testIds.profile.registerEntryBtn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  login: { height: 52, borderRadius: radius.full },
  gradient: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
    overflow: "hidden",
  },
});
