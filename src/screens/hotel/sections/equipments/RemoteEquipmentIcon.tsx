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

/** An icon that the server names: a drawing or a picture. */
export function RemoteEquipmentIcon({ icon, width, height }: RemoteEquipmentIconProps) {
  if (!icon) return null;
  const path = `/equipments/${icon}`;
  if (icon.endsWith("svg")) return <RemoteIcon path={path} width={width} height={height} />;
  const address = `${settings.staticContentHost}${path}`;
  return (
    <View aria-hidden>
      <Image source={address} aria-label="equipment-icon" style={{ width, height }} />
    </View>
  );
}
