import { View } from "react-native";

import type { HotelDTO } from "@/api/schemas/hotel";
import { DottedLine } from "@/components/DottedLine";
import { useIntl } from "@/i18n/intl";
import { useEquipments } from "@/services/hotel-conditions/equipmentTimes";
import { useSpecificConditions } from "@/services/hotel-conditions/specificConditions";

import { DetailsSection } from "./DetailsSection";

interface SpecialConditionsProps {
  hotel: HotelDTO;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  hasLine?: boolean;
}

/** The hotel's conditions, and what is closed for a time. */
export function SpecialConditions({ hotel, checkinDate, hasLine }: SpecialConditionsProps) {
  const { formatMessage } = useIntl();
  const conditions = (useSpecificConditions(hotel.specificConditions, hotel.countryCode) ?? []).map(
    ({ message }) => message,
  );
  const { specialClosures, seasonalClosures } = useEquipments(hotel.equipments, checkinDate);
  const closures = [...specialClosures, ...seasonalClosures].map(({ message }) => message);
  if (conditions.length + closures.length === 0) return null;
  return (
    <DetailsSection
      hasLine={hasLine}
      title={conditions.length > 0 ? formatMessage({ id: "hotel.specificCondition.title" }) : undefined}
    >
      <View style={{ gap: 4 }}>
        {[...conditions, ...closures].map((text, index) => (
          <DottedLine key={index}>{text}</DottedLine>
        ))}
      </View>
    </DetailsSection>
  );
}
