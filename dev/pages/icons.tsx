import { StyleSheet, View } from "react-native";

import { RemoteIcon } from "@/components/RemoteIcon";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { icons, type IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";

import { Example } from "../kit/Example";

export const title = "Icons";

const names = Object.keys(icons) as IconName[];

export default function IconsPage() {
  return (
    <>
      <Example title="Sizes; colour; selected tab; unknown name" isRow>
        {[8, 10, 12, 16, 20, 24, 32].map((size) => (
          <DSIcon key={size} name="reassurance" size={size} />
        ))}
        <DSIcon name="search" size={24} color="purpleDawn" />
        <DSIcon name="search" size={24} isFocusedNavigation />
        <DSIcon name={"no-such-icon" as IconName} size={24} color="purpleDawn" />
      </Example>
      <Example title="RemoteIcon: named by the server; another colour and size; none" isRow>
        {["spa", "pool", "champagne", "parking"].map((name) => (
          <RemoteIcon key={name} path={`/icons/sunrise-v2/${name}.svg`} width={18} />
        ))}
        <RemoteIcon path="/equipments/pool.svg" width={32} color="purpleDawn" />
        <RemoteIcon path={undefined} width={32} />
      </Example>
      <Example title={`All ${names.length}, at 24 and 16`} isRow>
        {names.map((name) => (
          <View key={name} style={styles.icon}>
            <View style={styles.sizes}>
              <DSIcon name={name} size={24} />
              <DSIcon name={name} />
            </View>
            <DSText typo="captionNeutral" style={styles.name}>
              {name.replace(/-amenities/, "").replace("_", " ")}
            </DSText>
          </View>
        ))}
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 78, alignItems: "center", gap: 4 },
  sizes: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { textAlign: "center" },
});
