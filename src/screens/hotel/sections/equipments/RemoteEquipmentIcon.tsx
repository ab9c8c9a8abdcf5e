import { Image } from "expo-image";

import { settings } from "@/settings";

interface RemoteEquipmentIconProps {
  /** A file of the static host. */
  icon: string;
  width: number;
  height: number;
}

/** An icon that the server names: a drawing or a picture. */
export function RemoteEquipmentIcon({ icon, width, height }: RemoteEquipmentIconProps) {
  const address = `${settings.staticContentHost}/equipments/${icon}`;
  return <Image source={address} aria-label="equipment-icon" style={{ width, height }} />;
}
