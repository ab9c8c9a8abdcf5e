import { StyleSheet, View } from "react-native";

import { MapPicture } from "@/components/MapPicture";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { callPhone } from "@/services/links/callPhone";

import { Section } from "../Section";

interface HotelLocationSectionProps {
  hotelName: string;
  address: string;
  /** How to get there; may be empty. */
  direction?: string | null;
  /** The brand's, not the hotel's. */
  phoneNumber?: string;
  openMap: () => void;
  onPressPhoneNumber: () => void;
}

export function HotelLocationSection({
  hotelName,
  address,
  direction,
  phoneNumber,
  openMap,
  onPressPhoneNumber,
}: HotelLocationSectionProps) {
  const { formatMessage } = useIntl();
  return (
    <Section
      tab="LOCATION"
      title={formatMessage({ id: "hotel.location.title" })}
      subtitle={[hotelName, address].filter(Boolean).join(", ")}
    >
      <View style={styles.map}>
        <MapPicture />
        <DSButton
          variant="shadow"
          size="small"
          label={formatMessage({ id: "hotel.cta.view_map" })}
          onPress={openMap}
          style={styles.button}
        />
      </View>
      {(direction || phoneNumber) && (
        <View style={styles.links}>
          {!!direction && (
            <DSLink
              size="large"
              icon="navigation"
              label="hotel.location.itinerary.title"
              onPress={openMap}
              style={styles.link}
            />
          )}
          {!!phoneNumber && (
            <DSLink
              size="large"
              icon="phone"
              label={phoneNumber}
              onPress={() => void callPhone(phoneNumber, onPressPhoneNumber)}
              style={styles.link}
            />
          )}
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  map: {
    height: 150,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.sm,
    overflow: "hidden",
  },
  button: { width: "auto" },
  links: { marginTop: 20, gap: 24 },
  link: { alignSelf: "flex-start" },
});
