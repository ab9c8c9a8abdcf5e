import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from "react-native";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";
import { useIntl } from "@/i18n/intl";

import { OREDERED_SECTION, SECTION_LABELS, type Section } from "./sections";

export interface HotelDetailsMenuProps {
  activeSection: Section;
  onGoToSection: (section: Section) => void;
  withReviews: boolean;
  withEquipments: boolean;
  offersCount: number;
}

/** The tabs of the page's sections. The row follows the active one. */
export function HotelDetailsMenu({
  activeSection,
  onGoToSection,
  withReviews,
  withEquipments,
  offersCount,
}: HotelDetailsMenuProps) {
  const row = useRef<ScrollView>(null);
  const positions = useRef<Partial<Record<Section, number>>>({});
  useEffect(() => {
    const x = positions.current[activeSection];
    if (x !== undefined) scrollSmoothly(row.current, { x });
  }, [activeSection]);

  const sections = OREDERED_SECTION.filter(
    (section) => (section !== "REVIEWS" || withReviews) && (section !== "EQUIPMENTS" || withEquipments),
  );
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.row}
      contentContainerStyle={styles.tabs}
    >
      {sections.map((section) => (
        <Tab
          key={section}
          section={section}
          isActive={section === activeSection}
          count={section === "OFFERS" ? offersCount : 0}
          onPress={() => onGoToSection(section)}
          onLayout={({ nativeEvent }) => (positions.current[section] = nativeEvent.layout.x)}
        />
      ))}
    </ScrollView>
  );
}

interface TabProps {
  section: Section;
  isActive: boolean;
  count: number;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

function Tab({ section, isActive, count, onPress, onLayout }: TabProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <DSText
        typo="title7"
        color={isActive ? "shadowBlack" : "shadowBlack80"}
        style={{ fontWeight: isActive ? "700" : "600" }}
      >
        {formatMessage({ id: SECTION_LABELS[section] })}
      </DSText>
      {count > 0 && (
        <View style={styles.badge}>
          <DSText typo="captionSmall_focus" color="pureCloud">
            {String(count)}
          </DSText>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: colors.pureCloud },
  tabs: { flexGrow: 1, paddingHorizontal: 8, borderBottomWidth: 1, borderColor: colors.shadowBlack10 },
  tab: { flexDirection: "row", alignItems: "center", gap: 6, height: 43, paddingHorizontal: 12 },
  // Over the light line below all tabs.
  activeTab: { marginBottom: -1, height: 44, borderBottomWidth: 2, borderColor: colors.shadowBlack },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
    backgroundColor: colors.black,
  },
});
