import { StyleSheet, Switch, View } from "react-native";

import { useVariationsStore } from "@/analytics/experiments/useVariationsStore";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";

import { DebugPage } from "./DebugPage";

/** Forces flags until the app ends. */
export function DebugABTest() {
  const variations = useVariationsStore((state) => state.variations);
  return (
    <DebugPage title="A/B Tests">
      {variations.map(({ key }) => (
        <Flag key={key} name={key} />
      ))}
    </DebugPage>
  );
}

function Flag({ name }: { name: string }) {
  const isOn = useVariationsStore((state) => state.getVariationValue(name) === "on");
  const update = useVariationsStore((state) => state.updateVariationByKey);
  return (
    <View style={styles.row}>
      <DSText typo="body3_bold" style={styles.name}>
        {name}
      </DSText>
      <Switch
        testID={testIds.debug.abTest.switchItem}
        // A phone's switch knows no "aria-label".
        accessibilityLabel={name}
        value={isOn}
        onValueChange={() => update(name, isOn ? "off" : "on")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
});
