import { StyleSheet } from "react-native";

import { DSText } from "@/design-system/text/DSText";

export function ListHeading({ children }: { children: string }) {
  return (
    <DSText typo="title4" role="heading" style={styles.heading}>
      {children}
    </DSText>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 4 } });
