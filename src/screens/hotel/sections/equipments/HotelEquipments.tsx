import { StyleSheet, View } from "react-native";

import { logHotelPageSeeAllEquipments } from "@/analytics/events/catalogue";
import type { EquipmentDTO } from "@/api/schemas/equipment";
import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { useTabHeading } from "../../tabs/SectionHeadings";
import type { Section } from "../../tabs/sections";
import { SECTION_SPACING, SIDE_SPACE } from "../Section";
import { EquipmentsModal } from "./EquipmentsModal";
import { HotelEquipmentRow, type EquipmentIcons } from "./HotelEquipmentRow";

interface HotelEquipmentsProps extends EquipmentIcons {
  /** That leads here. */
  tab?: Section;
  equipments: readonly EquipmentDTO[] | null | undefined;
  /** How many rows. */
  displayedElements?: number;
  displayTitle?: boolean;
  withHorizontalPadding?: boolean;
  /** The day of the stay, "yyyy-MM-dd": with it the guest can open all equipment with its hours and closures. */
  checkinDate?: string;
}

const { container, moreInformationBtn } = testIds.hotelView.equipment;

/** Equipment in two columns: a hotel's, with a way to all of it, or what belongs to an offer. */
export function HotelEquipments({
  tab,
  equipments,
  displayedElements = 6,
  displayTitle = true,
  withHorizontalPadding = true,
  checkinDate,
  ...icons
}: HotelEquipmentsProps) {
  const { formatMessage } = useIntl();
  const modal = useDisclosure();
  const heading = useTabHeading(tab);
  const all = equipments ?? [];

  function openAll() {
    logHotelPageSeeAllEquipments();
    modal.open();
  }

  return (
    <View testID={container} style={[styles.block, withHorizontalPadding && styles.padded]}>
      {displayTitle && (
        <DSText {...heading} typo="title3" role="heading" style={styles.title}>
          {formatMessage({ id: "common.equipments" })}
        </DSText>
      )}
      <View style={styles.rows}>
        {all.slice(0, displayedElements).map((equipment) => (
          <HotelEquipmentRow key={equipment.id} equipment={equipment} {...icons} />
        ))}
      </View>
      {checkinDate && (
        <>
          <DSButton
            testID={moreInformationBtn}
            variant="outlined"
            label={formatMessage({ id: "common.allAmenities" })}
            onPress={openAll}
            style={styles.button}
          />
          <EquipmentsModal
            isVisible={modal.isOpen}
            equipments={all}
            checkinDate={checkinDate}
            onClose={modal.close}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: SECTION_SPACING / 2, backgroundColor: colors.pureCloud },
  padded: { paddingHorizontal: SIDE_SPACE },
  title: { marginBottom: 24 },
  rows: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  button: { width: "auto", alignSelf: "flex-start" },
});
