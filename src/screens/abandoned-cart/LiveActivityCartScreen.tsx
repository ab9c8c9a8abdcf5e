import { router, useFocusEffect, useNavigation } from "expo-router";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";

import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import type { Stack } from "@/services/links/shownScreen";
import { closeScreen } from "@/services/navigation/closeScreen";

import { isCartBeneath } from "./isCartBeneath";
import { openAbandonedCart } from "./openAbandonedCart";

/** A browser's back button returns to an address that has led on; it doesn't lead there again. */
let lastLedOn: string | undefined;

/** Where the link of the lock screen's countdown arrives, on its way back into the checkout. */
export function LiveActivityCartScreen() {
  const navigation = useNavigation<{ getState: () => Stack | undefined }>();
  useFocusEffect(
    useCallback(() => {
      const stack = navigation.getState();
      const key = stack?.routes.at(-1)?.key;
      if (key && key === lastLedOn) return closeScreen();
      let isHere = true;
      const leadOn = async () => {
        const isBeneath = await isCartBeneath(stack);
        if (!isHere) return;
        if (isBeneath) router.back();
        else if (await openAbandonedCart(() => isHere)) lastLedOn = key;
      };
      void leadOn();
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
