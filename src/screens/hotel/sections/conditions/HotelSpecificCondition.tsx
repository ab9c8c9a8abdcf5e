import { StyleSheet, View } from "react-native";

import type { EquipmentDTO } from "@/api/schemas/equipment";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import { DottedLine } from "@/components/DottedLine";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { useEquipments } from "@/services/hotel-conditions/equipmentTimes";

import { Section } from "../Section";
import { getConditionBlocks } from "./conditionBlocks";

interface HotelSpecificConditionProps {
  conditions: HotelSpecificConditionsDTO;
  /** Those that come with an offer. */
  equipments: readonly EquipmentDTO[];
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  isSingaporeHotel: boolean;
}

/** What a guest must know before choosing an offer; nothing when the hotel says nothing. */
export function HotelSpecificCondition({
  conditions,
  equipments,
  checkinDate,
  isSingaporeHotel,
}: HotelSpecificConditionProps) {
  const intl = useIntl();
  const closures = useEquipments(equipments, checkinDate);
  const blocks = getConditionBlocks({ conditions, closures, isSingaporeHotel }, intl);
  if (blocks.length === 0) return null;
  return (
    <Section title={intl.formatMessage({ id: "hotel.specificCondition.title" })}>
      <View style={styles.blocks}>
        {blocks.map(({ icon, title, lines }) => (
          <View key={title} style={styles.block}>
            <DSIcon name={icon} size={24} />
            <View style={styles.texts}>
              <DSText typo="title6" role="heading" style={styles.title}>
                {intl.formatMessage({ id: title })}
              </DSText>
              {lines.map((line, index) => (
                <DottedLine key={index}>{line}</DottedLine>
              ))}
            </View>
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 20 },
  block: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { paddingVertical: 3 },
});
