import { StyleSheet, View } from "react-native";

import { ToggleSwitch } from "@/components/ToggleSwitch";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useLumivale, useLumivaleSuperFilter } from "@/hooks";
import { useIntl } from "@/i18n/intl";

/** Above the results while the search shows Lumivale hotels alone: the way back to all hotels. */
export function SmallLumivaleSuperFilter() {
  const intl = useIntl();
  const { isLumivaleAvailableOnRemoteConfig } = useLumivale();
  const { isLumivaleFilterEnabled, toggleLumivaleSuperFilter } = useLumivaleSuperFilter();
  if (!isLumivaleAvailableOnRemoteConfig) return null;

  const text = intl.formatMessage({ id: "search.lumivaleExperience.title.removeFilter" });
  return (
    <View style={styles.band}>
      <LumivaleGradient style={styles.box}>
        <DSText typo="title6" color="pureCloud" style={styles.text}>
          {text}
        </DSText>
        <ToggleSwitch isActive={isLumivaleFilterEnabled} onToggle={toggleLumivaleSuperFilter} label={text} />
      </LumivaleGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: colors.pureCloud },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    padding: 16,
    borderRadius: radius.sm,
  },
  text: { maxWidth: 177 },
});
