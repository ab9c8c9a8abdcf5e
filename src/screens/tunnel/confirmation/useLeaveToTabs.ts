import { useNavigation, useRouter } from "expo-router";

import { useMapSelectionResetStore } from "@/stores/useMapSelectionResetStore";

/** Out of a finished booking, and out of its checkout. Of two quick taps, the second does nothing. */
export function useLeaveToTabs(): () => void {
  const navigation = useNavigation();
  const router = useRouter();
  return () => {
    if (!navigation.isFocused()) return;
    useMapSelectionResetStore.getState().requestSelectionReset();
    router.dismissTo("/(tabs)");
  };
}
