import { View } from "react-native";

import type { EquipmentDTO } from "@/api/schemas/equipment";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";

import { RemoteEquipmentIcon } from "./RemoteEquipmentIcon";

interface EquipmentIconProps {
  equipment: Pick<EquipmentDTO, "id" | "icon">;
  /** The app's own icons, by equipment. */
  own: Readonly<Partial<Record<number, { icon: IconName }>>>;
}

const SIZE = 24;

/** The app's own icon, or the server's for equipment that this version of the app doesn't know. */
export function EquipmentIcon({ equipment: { id, icon }, own }: EquipmentIconProps) {
  const known = own[id];
  return (
    // The names beside them stay in one line while an icon loads.
    <View style={{ width: SIZE, height: SIZE }}>
      {known ? (
        <DSIcon name={known.icon} size={SIZE} />
      ) : (
        <RemoteEquipmentIcon icon={icon} width={SIZE} height={SIZE} />
      )}
    </View>
  );
}
