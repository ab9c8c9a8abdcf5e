import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** What the hotel was told besides. */
export function SpecialRequests({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const { arrivalTime, customerComment } = booking;
  if (!arrivalTime && !customerComment) return null;
  return (
    <View style={styles.section}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "tunnel.specialrequest.title" })}
      </DSText>
      {!!arrivalTime && (
        <DSText typo="body3_neutral">
          {`${formatMessage({ id: "account.booking.details.arrival.time" })} ${arrivalTime}`}
        </DSText>
      )}
      {!!customerComment && (
        <DSText typo="body3_neutral">
          {`${formatMessage({ id: "tunnel.specialrequest.type.other.indication" })}: ${customerComment}`}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8 } });
