import { useFocusEffect, useNavigation } from "expo-router";
import { useCallback } from "react";

/**
 * For a screen that no swipe may close. Its own stack says so in its options; the stack around that one would still be
 * swiped away as a whole.
 */
export function useNoSwipeBack(): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const stack = navigation.getParent();
      stack?.setOptions({ gestureEnabled: false });
      return () => stack?.setOptions({ gestureEnabled: true });
    }, [navigation]),
  );
}
