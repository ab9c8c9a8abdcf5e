import { useNavigation, useRoute } from "expo-router";
import { StackActions } from "expo-router/react-navigation";
import { useEffect } from "react";

import { addSheet } from "@/design-system/modals/layerStack";

/**
 * For a screen that lies over its page like a sheet: a link closes it as one. On iPhones the link's page would otherwise open
 * behind it. By then something else may be on top, which "back" would close instead.
 */
export function useClosedByLinks(): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(
    () =>
      addSheet(
        () => navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key }),
        true,
        true,
      ),
    [navigation, key],
  );
}
