import { StyleSheet, View } from "react-native";

import type { EquipmentDTO } from "@/api/schemas/equipment";
import { HOTEL_AMENITIES_BY_ID } from "@/constants/hotelAmenities";
import { ASSET_ROOM_AMENITIES_BY_ID } from "@/constants/roomAmenities";
import { DSText } from "@/design-system/text/DSText";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

import { EquipmentIcon } from "./EquipmentIcon";
import { RemoteEquipmentIcon } from "./RemoteEquipmentIcon";

export interface EquipmentIcons {
  /** The app's own icons of hotel equipment; without either list, the server's. */
  hasIconsList?: boolean;
  /** Those of rooms. */
  hasAssetRoomIconsList?: boolean;
  /** Flush with the page's other texts. */
  fromHotelDetail?: boolean;
}

/** In a narrower window the words need the space around them: "Estacionamento" would break. */
const ROOMY_WIDTH = 360;

interface HotelEquipmentRowProps extends EquipmentIcons {
  equipment: Pick<EquipmentDTO, "id" | "icon" | "displayNames" | "price" | "isCharged">;
}

export function HotelEquipmentRow({
  equipment,
  hasIconsList = false,
  hasAssetRoomIconsList = false,
  fromHotelDetail = false,
}: HotelEquipmentRowProps) {
  const { formatMessage } = useIntl();
  const isRoomy = useAppWindowWidth() >= ROOMY_WIDTH;
  const { icon, displayNames, price, isCharged } = equipment;
  const ownIcons = hasAssetRoomIconsList ? ASSET_ROOM_AMENITIES_BY_ID : HOTEL_AMENITIES_BY_ID;
  const charge = price
    ? `(${getPrice(price)})`
    : isCharged && formatMessage({ id: "common.additional_charge" });
  return (
    <View style={[styles.row, isRoomy && styles.roomy, isRoomy && !fromHotelDetail && styles.indented]}>
      {hasIconsList || hasAssetRoomIconsList ? (
        <EquipmentIcon equipment={equipment} own={ownIcons} />
      ) : (
        <RemoteEquipmentIcon icon={icon} width={20} height={20} />
      )}
      <View style={styles.texts}>
        {/* Android breaks no word between its syllables unasked, not even where the text allows it. */}
        <DSText typo="body3_neutral" color="shadowBlack80" android_hyphenationFrequency="normal">
          {displayNames}
        </DSText>
        {!!charge && (
          <DSText typo="body3_neutral" color="hotTangerine">
            {charge}
          </DSText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: "48.5%", flexDirection: "row", gap: 4, marginBottom: 26 },
  roomy: { width: "48%", gap: 12, paddingRight: 16 },
  indented: { paddingLeft: 8 },
  texts: { flex: 1 },
});
