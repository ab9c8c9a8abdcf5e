import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { EquipmentDTO } from "@/api/schemas/equipment";
import { HOTEL_AMENITIES_BY_ID } from "@/constants/hotelAmenities";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import type { EquipmentClosure, EquipmentOpenHours } from "@/services/hotel-conditions/equipmentTimes";

import { OpeningHours } from "../OpeningHours";
import { EquipmentIcon } from "./EquipmentIcon";

interface EquipmentsModalItemProps {
  equipment: EquipmentDTO;
  equipmentOpenHours?: EquipmentOpenHours;
  specialClosure?: EquipmentClosure;
  seasonalClosure?: EquipmentClosure;
}

export function EquipmentsModalItem({
  equipment,
  equipmentOpenHours,
  specialClosure,
  seasonalClosure,
}: EquipmentsModalItemProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setOpen] = useState(false);
  const { displayNames, price, isCharged } = equipment;
  const charge = price ? getPrice(price) : isCharged && formatMessage({ id: "common.additional_charge" });
  return (
    <View style={styles.item}>
      <EquipmentIcon equipment={equipment} own={HOTEL_AMENITIES_BY_ID} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <DSText typo="body2_neutral" style={styles.name}>
            {displayNames}
          </DSText>
          {!!charge && (
            <DSText typo="body3_neutral" color="shadowBlack80" style={styles.charge}>
              {charge}
            </DSText>
          )}
        </View>
        {isOpen && equipmentOpenHours && <OpeningHours {...equipmentOpenHours.schedules} />}
        {equipmentOpenHours && (
          <DSLink
            isOpen={isOpen}
            label={isOpen ? "common.close" : "hotel.amenities.opening_hours.dropdown"}
            onPress={() => setOpen(!isOpen)}
            style={styles.link}
          />
        )}
        {[specialClosure, seasonalClosure].map(
          (closure, index) =>
            closure && (
              <DSText key={index} typo="body4_neutral" color="watermelon120">
                {closure.message}
              </DSText>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: "row", gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 8 },
  head: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  name: { flex: 1 },
  charge: { flexShrink: 0 },
  link: { alignSelf: "flex-start" },
});
