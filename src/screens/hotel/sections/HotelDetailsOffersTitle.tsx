import { StyleSheet } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { SECTION_SPACING, SIDE_SPACE } from "./Section";

/** Over the offers, where the page opens with the large photo. */
export function HotelDetailsOffersTitle() {
  const { formatMessage } = useIntl();
  return (
    <DSText typo="title3" color="shadowBlack" role="heading" style={styles.title}>
      {formatMessage({ id: "hotel.offers.available.title" })}
    </DSText>
  );
}

const styles = StyleSheet.create({
  // The offers bring room of their own, into which they are pulled up.
  title: { marginHorizontal: SIDE_SPACE, marginTop: SECTION_SPACING - 16, marginBottom: -8 },
});
