import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { colors } from "@/design-system/theme/tokens";

interface MapDropProps {
  /** Without one, a dot. */
  icon?: IconName;
  testID?: string;
}

/** The one place that a map is about; its tip is the place. */
export function MapDrop({ icon, testID }: MapDropProps) {
  return (
    <View testID={testID} style={styles.pin}>
      <Svg width={50} height={50} viewBox="0 0 50 50" style={[styles.drop]}>
        <Path d={DROP} fill={colors.hotTangerine} stroke={colors.pureCloud} strokeWidth={2.5} />
        {!icon && <Circle cx={25} cy={19.5} r={6} fill={colors.pureCloud} />}
      </Svg>
      {icon && (
        <View>
          <DSIcon name={icon} size={18} color="pureCloud" />
        </View>
      )}
    </View>
  );
}

const DROP = "M25 48C25 48 41 33 41 19.5A16 16 0 0 0 9 19.5C9 33 25 48 25 48Z";

const styles = StyleSheet.create({
  drop: { position: "absolute", top: 0, left: 0 },
  pin: { width: 50, height: 50, alignItems: "center", paddingTop: 10.5 },
});
