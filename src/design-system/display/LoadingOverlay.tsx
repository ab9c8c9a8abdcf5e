import { StyleSheet, View } from "react-native";

import { useTheme } from "@/design-system/theme/DSThemeProvider";

import { DotLoader } from "./DotLoader";

export interface LoadingOverlayProps {
  isLoading: boolean;
  /** Rounded, for the search bar. */
  isSearchPlaceAbtest?: boolean;
}

/** Covers its parent while something loads. */
export function LoadingOverlay({ isLoading, isSearchPlaceAbtest = false }: LoadingOverlayProps) {
  const theme = useTheme();
  if (!isLoading) return null;
  return (
    <View
      style={[
        styles.cover,
        { backgroundColor: theme.colors.pureCloud, borderRadius: isSearchPlaceAbtest ? 50 : 0 },
      ]}
    >
      <DotLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: "absolute", inset: 0, zIndex: 1, alignItems: "center", justifyContent: "center" },
});
