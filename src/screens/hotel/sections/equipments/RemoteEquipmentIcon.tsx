import { Image } from "expo-image";
import { View } from "react-native";

import { RemoteIcon } from "@/components/RemoteIcon";
import { settings } from "@/settings";

interface RemoteEquipmentIconProps {
  /** A file of the static host. */
  icon: string;
  width: number;
  height: number;
}

/** An icon that the server names: a drawing or a picture. It has its place even where it can't be loaded. */
export function RemoteEquipmentIcon({ icon, width, height }: RemoteEquipmentIconProps) {
  const path = `/equipments/${icon}`;
  const size = { width, height };
  if (!icon.endsWith("svg")) {
    return <Image source={`${settings.staticContentHost}${path}`} aria-label="equipment-icon" style={size} />;
  }
  return (
    <View style={size}>
      <RemoteIcon path={path} width={width} height={height} />
    </View>
  );
}
