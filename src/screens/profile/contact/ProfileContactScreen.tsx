import { Image } from "expo-image";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { PageTitle } from "@/components/pages/PageTitle";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useDisclosure, useRemoteConfig } from "@/hooks";
import { getFirstRegion, readSupportRegions } from "@/vendors/remote-config/supportRegions";

import { ContactCards } from "./ContactCards";
import { ProfileSelectedRegionModal } from "./ProfileSelectedRegionModal";

/** How to reach customer service in a region. Its texts come with the remote configuration, in the region's language. */
export function ProfileContactScreen() {
  const { locale } = useRemoteConfig();
  const { bottom } = useSafeAreaInsets();
  // As it is when the page opens: contacts that change under a finger would be dialled by mistake.
  const [regions] = useState(readSupportRegions);
  const [selected, setSelected] = useState(() => getFirstRegion(regions, locale));
  const picker = useDisclosure();
  const region = regions.find(({ key }) => key === selected)?.entry;

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      {region && (
        <View style={styles.heading}>
          <PageTitle>{region.title}</PageTitle>
          <DSText typo="body3_neutral">{region.subtitle}</DSText>
        </View>
      )}
      <View style={styles.region}>
        {region && <DSText typo="body3_focus">{region.localisation}</DSText>}
        <Touchable
          aria-label={region && `${region.localisation}, ${region.countryName}`}
          aria-expanded={picker.isOpen}
          onPress={picker.open}
          style={styles.selector}
        >
          {region && <Image source={region.flagUrl} style={styles.flag} />}
          <DSText typo="body3_focus" style={styles.country}>
            {region?.countryName}
          </DSText>
          <DSIcon name="chevron-down" size={18} />
        </Touchable>
      </View>
      {region && <ContactCards region={region} />}
      <ProfileSelectedRegionModal
        isVisible={picker.isOpen}
        regions={regions}
        selected={selected}
        setSelected={setSelected}
        onClose={picker.close}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { gap: 24, paddingHorizontal: 20, paddingTop: 8 },
  heading: { gap: 8 },
  region: { gap: 8 },
  selector: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: radius.full,
  },
  flag: { width: 22, height: 22, borderRadius: 11 },
  country: { flex: 1 },
});
