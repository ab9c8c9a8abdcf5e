import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { HotelDTO } from "@/api/schemas/hotel";
import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { closeScreen } from "@/services/navigation/closeScreen";

import { OffersSection } from "../offers/OffersSection";

interface HotelDetailsScreenProps {
  hotel: HotelDTO;
  checkinDate: string;
  onChangeDate: (date: string) => void;
}

export function HotelDetailsScreen({ hotel, checkinDate, onChangeDate }: HotelDetailsScreenProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      testID={testIds.hotelView.scrollView}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <View style={[styles.header, { paddingTop: top + 15 }]}>
        <DSButton
          icon="chevron-left"
          variant="shadow"
          size="small"
          testID={testIds.hotelView.goBackButton}
          onPress={closeScreen}
        />
        <DSText typo="title1" role="heading">
          {hotel.name}
        </DSText>
        <DSText typo="body3_neutral">{hotel.address}</DSText>
      </View>
      <OffersSection hotel={hotel} checkinDate={checkinDate} onChangeDate={onChangeDate} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  header: { paddingHorizontal: 20, gap: 12 },
});
