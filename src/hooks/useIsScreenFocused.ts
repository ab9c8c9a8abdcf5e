import { useFocusEffect } from "expo-router";
import { useCallback, useState } from "react";

export function useIsScreenFocused(): boolean {
  const [isFocused, setIsFocused] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );
  return isFocused;
}
