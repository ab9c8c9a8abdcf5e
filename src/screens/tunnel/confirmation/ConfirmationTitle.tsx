import { StyleSheet } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** A hotel that confirms each booking itself hasn't answered yet. */
export function ConfirmationTitle({ isOnRequest }: { isOnRequest: boolean }) {
  const { formatMessage, formatRich } = useIntl();
  return (
    <DSText typo="title1" role="heading" style={styles.text}>
      {isOnRequest
        ? formatRich(
            { id: "tunnel.confirmation.confirmAvailabilityRequest.title" },
            {
              styled: (content) => (
                <DSText typo="title1" color="hotTangerine">
                  {content}
                </DSText>
              ),
            },
          )
        : formatMessage({ id: "tunnel.confirmation.confirm.title" })}
    </DSText>
  );
}

export function BookingNumber({ reference }: { reference: string }) {
  const { formatMessage } = useIntl();
  return (
    <DSText typo="body2_neutral" style={styles.text}>
      {`${formatMessage({ id: "common.form.label.reservation.number" })} `}
      <DSText selectable typo="title4" color="smartBlue">
        {reference}
      </DSText>
    </DSText>
  );
}

const styles = StyleSheet.create({ text: { textAlign: "center" } });
