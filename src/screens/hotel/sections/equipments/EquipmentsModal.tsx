import { FlatList, StyleSheet, View } from "react-native";

import type { EquipmentDTO } from "@/api/schemas/equipment";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { useEquipments } from "@/services/hotel-conditions/equipmentTimes";

import { SIDE_SPACE } from "../Section";
import { EquipmentsModalItem } from "./EquipmentsModalItem";

interface EquipmentsModalProps {
  isVisible: boolean;
  equipments: readonly EquipmentDTO[];
  checkinDate: string;
  onClose: () => void;
}

/** All of a hotel's equipment, with its hours and closures. */
export function EquipmentsModal({ isVisible, equipments, checkinDate, onClose }: EquipmentsModalProps) {
  return (
    <DSModalCustom
      label={useIntl().formatMessage({ id: "hotel.equipment.title" })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
      backBtnTestID={testIds.hotelView.equipment.modal.backBtn}
    >
      <EquipmentList equipments={equipments} checkinDate={checkinDate} />
    </DSModalCustom>
  );
}

function EquipmentList({
  equipments,
  checkinDate,
}: Pick<EquipmentsModalProps, "equipments" | "checkinDate">) {
  const { equipmentsOpenHours, specialClosures, seasonalClosures } = useEquipments(equipments, checkinDate);
  return (
    <FlatList
      data={equipments}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <EquipmentsModalItem
          equipment={item}
          equipmentOpenHours={equipmentsOpenHours.find(({ id }) => id === item.id)}
          specialClosure={specialClosures.find(({ equipmentId }) => equipmentId === item.id)}
          seasonalClosure={seasonalClosures.find(({ equipmentId }) => equipmentId === item.id)}
        />
      )}
      ItemSeparatorComponent={Divider}
      contentContainerStyle={styles.list}
    />
  );
}

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: SIDE_SPACE, paddingBottom: 32 },
  divider: { height: 1, backgroundColor: colors.shadowBlack10 },
});
