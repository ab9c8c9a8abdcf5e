import { useFocusEffect, useNavigation } from "expo-router";
import { useCallback, useState } from "react";

export function useIsScreenFocused(): boolean {
  const navigation = useNavigation();
  // Known at once: what waits for the focus would otherwise begin one drawing later.
  const [isFocused, setIsFocused] = useState(() => navigation.isFocused());
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );
  return isFocused;
}
