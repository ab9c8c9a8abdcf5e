import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";

import type { HotelAddonCategoryDTO } from "@/api/schemas/addons";
import { FailurePage } from "@/components/pages/FailurePage";
import { Picture } from "@/design-system/media/Picture";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatAddonCategory } from "@/i18n/serverTexts";
import { failsSoon, useHotelAddons } from "@/queries";

import { SIDE_SPACE } from "../Section";

interface HotelAddonSliderProps {
  isVisible: boolean;
  /** The one chosen last. */
  addon: HotelAddonCategoryDTO | undefined;
  hotelId: number;
  onClose: () => void;
}

/** The extras of one category, with their prices. */
export function HotelAddonSlider({ isVisible, addon, hotelId, onClose }: HotelAddonSliderProps) {
  const intl = useIntl();
  return (
    <DSModalCustom
      label={addon ? formatAddonCategory(intl, addon.name) : ""}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      {addon && <HotelAddonContent addon={addon} hotelId={hotelId} />}
    </DSModalCustom>
  );
}

function HotelAddonContent({ addon, hotelId }: { addon: HotelAddonCategoryDTO; hotelId: number }) {
  const intl = useIntl();
  const { data: items, isPending, isFetching, error, refetch } = useHotelAddons(hotelId, addon.id, failsSoon);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {!!addon.image && <Picture path={addon.image} width={828} style={styles.picture} />}
      <DSText typo="title2" role="heading" style={styles.title}>
        {formatAddonCategory(intl, addon.name)}
      </DSText>
      {isPending && <ActivityIndicator size="small" color="#120223" />}
      {error && !items && (
        <FailurePage isPart error={error} isRetrying={isFetching} onRetry={() => void refetch()} />
      )}
      {items?.map(({ id, name, description, price }) => (
        <View key={id} style={styles.item}>
          <View style={styles.texts}>
            <DSText typo="body3_bold">{name}</DSText>
            {!!readableText(description) && (
              <DSText typo="body3_neutral" color="shadowBlack80">
                {readableText(description)}
              </DSText>
            )}
          </View>
          <DSText typo="body3_bold" style={styles.price}>
            {getPrice(price)}
          </DSText>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  picture: { height: 300 },
  title: { margin: SIDE_SPACE },
  item: { flexDirection: "row", gap: 16, marginHorizontal: SIDE_SPACE, marginBottom: 20 },
  texts: { flex: 1, gap: 2 },
  price: { flexShrink: 0 },
});
