import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { MapPin } from "@/platform/map";
import type { MapPOI } from "@/stores/useMapPOI";

const ICONS: Partial<Record<MapPOI["type"], IconName>> = {
  trainstation: "train",
  airport: "hotel-amenities-airport-shuttle",
  subway: "metro",
};

/** The place around which the guest searches. */
export function PinPOI({ centroid, type }: Pick<MapPOI, "centroid" | "type">) {
  const icon = ICONS[type];
  return (
    <MapPin coordinate={centroid}>
      <View testID={testIds.searchMap.mapView.poi} style={styles.pin}>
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
    </MapPin>
  );
}

const DROP = "M25 48C25 48 41 33 41 19.5A16 16 0 0 0 9 19.5C9 33 25 48 25 48Z";

const styles = StyleSheet.create({
  drop: { position: "absolute", top: 0, left: 0 },
  pin: { width: 50, height: 50, alignItems: "center", paddingTop: 10.5 },
});
