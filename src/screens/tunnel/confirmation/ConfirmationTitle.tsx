import { StyleSheet } from "react-native";

import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { asWords } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

/** A hotel that confirms each booking itself hasn't answered yet. */
export function ConfirmationTitle({ isOnRequest }: { isOnRequest: boolean }) {
  const { formatRich } = useIntl();
  const title = {
    id: isOnRequest
      ? "tunnel.confirmation.confirmAvailabilityRequest.title"
      : "tunnel.confirmation.confirm.title",
  };
  // What guests have waited for since they pressed the last button; a phone's screen reader would begin with the cross.
  const spoken = useSpoken(String(formatRich(title, { styled: asWords })), "polite");
  return (
    <DSText typo="title1" role="heading" {...spoken} style={styles.text}>
      {formatRich(title, {
        styled: (content) => (
          <DSText typo="title1" color="hotTangerine">
            {content}
          </DSText>
        ),
      })}
    </DSText>
  );
}

export function BookingNumber({ reference }: { reference: string }) {
  const { formatMessage } = useIntl();
  return (
    <DSText typo="body2_neutral" style={styles.text}>
      {`${formatMessage({ id: "common.form.label.reservation.number" })} `}
      <DSText typo="title4" color="smartBlue">
        {reference}
      </DSText>
    </DSText>
  );
}

const styles = StyleSheet.create({ text: { textAlign: "center" } });
