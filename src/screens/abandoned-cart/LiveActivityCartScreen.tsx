import { router, useFocusEffect, useNavigation } from "expo-router";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";

import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import { isTunnelScreenMounted } from "@/services/abandoned-cart/tunnelPresence";
import { closeScreen } from "@/services/navigation/closeScreen";

import { openAbandonedCart } from "./openAbandonedCart";
import { stackContainsTunnel, type NavigationState } from "./stackContainsTunnel";

/** A browser's back button returns to an address that has led on; it doesn't lead there again. */
let lastLedOn: string | undefined;

/** Where the link of the lock screen's countdown arrives, on its way back into the checkout. */
export function LiveActivityCartScreen() {
  const navigation = useNavigation<{ getState: () => NavigationState | undefined }>();
  useFocusEffect(
    useCallback(() => {
      const isInCheckout = isTunnelScreenMounted() || stackContainsTunnel(navigation.getState());
      if (isInCheckout && router.canGoBack()) return router.back();
      const key = navigation.getState()?.routes.at(-1)?.key;
      if (key && key === lastLedOn) return closeScreen();
      let isHere = true;
      void openAbandonedCart(() => isHere).then((hasLedOn) => {
        if (hasLedOn) lastLedOn = key;
      });
      return () => {
        isHere = false;
      };
    }, [navigation]),
  );

  return (
    <View style={styles.page}>
      <DotLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.pureCloud },
});
