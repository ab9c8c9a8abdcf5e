import { Image } from "expo-image";
import { StyleSheet } from "react-native";

import { useIntl } from "@/i18n/intl";
import type { SupportRegion } from "@/vendors/remote-config/supportRegions";

import { PickerModal } from "../PickerModal";

interface ProfileSelectedRegionModalProps {
  isVisible: boolean;
  regions: readonly SupportRegion[];
  /** The key of its market. */
  selected: string;
  setSelected: (key: string) => void;
  onClose: () => void;
}

export function ProfileSelectedRegionModal({
  isVisible,
  regions,
  selected,
  setSelected,
  onClose,
}: ProfileSelectedRegionModalProps) {
  const options = regions.map(({ key, entry }) => ({
    value: key,
    label: entry.countryName,
    picture: <Image source={entry.flagUrl} style={styles.flag} />,
  }));
  return (
    <PickerModal
      label={useIntl().formatMessage({ id: "common.country" })}
      isVisible={isVisible}
      options={options}
      current={selected}
      onSelect={setSelected}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({ flag: { width: 30, height: 30, borderRadius: 15 } });
