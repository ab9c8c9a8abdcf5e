import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { systemAlert } from "@/platform/system-alert";
import { closeScreen } from "@/services/navigation/closeScreen";
import { useDebugStore } from "@/stores/useDebugStore";

import { DebugPage } from "./DebugPage";
import { signInTestAccount } from "./signInTestAccount";

/** For developers, who open its address: nothing in the app leads here. */
export function DebugMenuScreen() {
  const { formatMessage } = useIntl();
  const [isLoading, setLoading] = useState(false);

  async function becomeTestGuest() {
    setLoading(true);
    try {
      await signInTestAccount();
      closeScreen();
    } catch (error) {
      systemAlert.show({
        title: formatMessage({ id: "common.message.error.occurred" }),
        message: String(error),
      });
    }
    setLoading(false);
  }

  return (
    <View style={styles.screen}>
      <DebugPage title="Menu Debug">
        <View>
          <Item label="Variables d'environnement" onPress={() => router.navigate("/debug/environment")} />
          <Item label="Remote config" onPress={() => router.navigate("/debug/remoteConfig")} />
          <Item label="A/B tests" onPress={() => router.navigate("/debug/abTesting")} />
          <Item label="Creer et se connecter a un compte guest" onPress={becomeTestGuest} />
          <Item label="Simuler une erreur serveur sur la recherche" onPress={forceSearchError} />
          <Item label="Make the app crash" onPress={crash} />
        </View>
      </DebugPage>
      <LoadingOverlay isLoading={isLoading} />
    </View>
  );
}

function forceSearchError(): void {
  useDebugStore.getState().setSearchServerErrorForced(true);
  closeScreen();
}

/** Outside of any handler, so that it is reported as a crash and not as an error that the app dealt with. */
function crash(): void {
  setTimeout(() => {
    throw new Error("Crash de l'app depuis le menu debug");
  });
}

function Item({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.item}>
      <DSText typo="buttonLarge" color="shadowBlack80" style={styles.label}>
        {label}
      </DSText>
      <DSIcon name="chevron-right" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadowBlack10,
  },
  label: { flex: 1 },
});
