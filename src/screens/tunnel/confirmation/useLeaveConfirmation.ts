import { useNavigation, useRouter } from "expo-router";

import { closeScreenOnce } from "@/services/navigation/closeScreen";
import { useMapSelectionResetStore } from "@/stores/useMapSelectionResetStore";

import { useIsOverScreen } from "./useIsOverScreen";

/**
 * Out of a finished booking, and out of its checkout. What another booking's confirmation was opened over comes back: it may
 * be a checkout in progress. Of two quick taps, the second does nothing.
 */
export function useLeaveConfirmation(): () => void {
  const navigation = useNavigation();
  const router = useRouter();
  const isOverScreen = useIsOverScreen();
  return () => {
    if (isOverScreen) return closeScreenOnce(navigation);
    if (!navigation.isFocused()) return;
    useMapSelectionResetStore.getState().requestSelectionReset();
    router.dismissTo("/(tabs)");
  };
}
