import { ScrollView, StyleSheet } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DottedLine } from "@/components/DottedLine";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { useEquipments } from "@/services/hotel-conditions/equipmentTimes";
import { useSpecificConditions } from "@/services/hotel-conditions/specificConditions";

interface SpecificConditionsProps {
  booking: TunnelBookingDTO;
  isVisible: boolean;
  onClose: () => void;
}

/** What the hotel asks of its guests, then what is closed for a time. */
export function SpecificConditions({ booking, isVisible, onClose }: SpecificConditionsProps) {
  const { formatMessage } = useIntl();
  const { hotel, checkinDate } = booking;
  const conditions = useSpecificConditions(hotel.hotelSpecificConditions, hotel.countryCode) ?? [];
  const { specialClosures, seasonalClosures } = useEquipments(hotel.equipments, checkinDate.slice(0, 10));
  const lines = [...conditions, ...specialClosures, ...seasonalClosures];
  return (
    <DSModalCustom
      label={formatMessage({ id: "tunnel.specificCondition.title" })}
      isVisible={isVisible}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <DSText typo="title4" role="heading" style={styles.title}>
          {formatMessage({ id: "tunnel.specificCondition.title" })}
        </DSText>
        {lines.map(({ message }, index) => (
          <DottedLine key={index}>{message}</DottedLine>
        ))}
      </ScrollView>
    </DSModalCustom>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 20, paddingBottom: 24 },
  title: { marginBottom: 4 },
});
