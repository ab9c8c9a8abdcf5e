import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { colors } from "@/design-system/theme/tokens";

import { Example } from "../kit/Example";

export const title = "Headers";

const ignore = () => {};

/** Headers reach from edge to edge. */
function Edges({ children }: { children: ReactNode }) {
  return <View style={styles.edges}>{children}</View>;
}

export default function HeadersPage() {
  return (
    <>
      <Example title="To close">
        <Edges>
          <ScreenHeader onPressBack={ignore} />
          <ScreenHeader title="How does it work?" onPressBack={ignore} />
          <ScreenHeader title="Allgemeine Geschäftsbedingungen" onPressBack={ignore} />
        </Edges>
      </Example>
      <Example title="To go back">
        <Edges>
          <ProfilGoBackHeader onPressBack={ignore} />
        </Edges>
      </Example>
      <Example title="Of a tab">
        <Edges>
          <SectionScreenHeader icon="heart" titleKey="account.favorites.title.my.favorites" />
          <SectionScreenHeader icon="user" titleKey="Meine Lieblingsunterkünfte" />
        </Edges>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  edges: { marginHorizontal: -20, padding: 1, gap: 1, backgroundColor: colors.shadowBlack20 },
});
