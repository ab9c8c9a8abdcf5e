import { StyleSheet, View } from "react-native";

import type { OpeningInformationDTO } from "@/api/schemas/equipment";
import { DSText } from "@/design-system/text/DSText";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import type { EquipmentOpenHours } from "@/services/hotel-conditions/equipmentTimes";

/** An equipment's week, a line for each day. */
export function OpeningHours({ days, infos }: EquipmentOpenHours["schedules"]) {
  const intl = useIntl();
  return (
    <View>
      {days.map((day, index) => (
        <View key={day} style={styles.line}>
          <DSText typo="body3_neutral" color="shadowBlack80" style={styles.day}>
            {day}
          </DSText>
          <View style={styles.hours}>
            {getHours(infos[index]!, intl).map((text) => (
              <DSText key={text} typo="body3_neutral" color="shadowBlack80">
                {text}
              </DSText>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/** Nothing for a day of which only "open" is known. */
export function getHours(info: OpeningInformationDTO, { formatMessage }: Formatter): string[] {
  if (info.closed) return [formatMessage({ id: "common.closed" })];
  if (info.open24Hours) return [formatMessage({ id: "common.open_24_hours" })];
  return (info.openingHours ?? []).map(({ start, end }) => `${start} - ${end}`);
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 16 },
  // Fits "Donnerstag" and "Segunda-feira".
  day: { width: 100 },
  hours: { flex: 1, flexDirection: "row", flexWrap: "wrap", columnGap: 16 },
});
