import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "zustand";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSInput } from "@/design-system/inputs/DSInput";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { describeFailure } from "@/errors/describeFailure";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime, useRemoteConfig } from "@/hooks";
import { intlShape, useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatFirstKnown } from "@/i18n/serverTexts";

import { useCheckout } from "../../checkout/CheckoutProvider";
import { useTunnelScroll } from "../../TunnelScroll";
import { getCodeNotices } from "./codeNotices";

/** A promotion code, a friend's, or a gift card. The server decides what it is worth. */
export function PromoCode({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const { changes } = useCheckout();
  const isLocked = useStore(changes, (state) => state.isLocked);
  const { displayPromotionCode } = useRemoteConfig();
  const [code, setCode] = useState("");
  const [failure, setFailure] = useState<string>();
  const { run } = useOneAtATime();
  const section = useRef<View>(null);
  const scrollTo = useTunnelScroll();
  if (!booking.customer?.hasAmbassadorCode && !displayPromotionCode) return null;

  const applied = booking.promotionCode ?? undefined;

  async function send() {
    setFailure(undefined);
    try {
      await changes.applyCode(applied ? null : code.trim());
      if (applied) setCode("");
    } catch (error) {
      captureSentryError(error, "Error while applying promotion code");
      setFailure(getCodeFailure(error));
      // It stands under the field, which may be the last thing in sight.
      scrollTo(section.current);
    }
  }
  const submit = () => void run(send);

  return (
    <View ref={section} collapsable={false} style={styles.section}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "tunnel.payment.promocode.label" })}
      </DSText>
      <DSInput
        capitalize
        autoCorrect={false}
        label="tunnel.recap.giftcardOrPromocode.indication"
        value={code}
        onChangeText={(typed) => setCode(toCode(typed))}
        isDisabled={isLocked}
        returnKeyType="done"
        // Who has typed a code and leaves the field that way means to use it.
        onSubmitEditing={() => {
          if (code.trim() && !applied && !isLocked) submit();
        }}
        innerButton={
          (applied ?? code.trim()) && !isLocked
            ? {
                label: formatMessage({
                  id: applied ? "tunnel.payment.promocode.remove" : "tunnel.payment.promocode.apply",
                }),
                onPress: submit,
              }
            : undefined
        }
      />
      {failure && (
        <DSText role="alert" typo="captionMedium" color="hotTangerine">
          {failure}
        </DSText>
      )}
      {applied && (
        <View style={styles.applied}>
          <DSText typo="body3_bold" color="smartBlue">
            {formatMessage({ id: "tunnel.payment.promocode.label" })}
          </DSText>
          <DSText typo="body3_bold" color="smartBlue">
            {getPrice(applied.amount, true)}
          </DSText>
        </View>
      )}
      {getCodeNotices(booking).map(({ text, isEmphasised }) => (
        <View key={text} style={styles.notice}>
          <DSIcon name="circle-info" size={16} />
          <DSText typo={isEmphasised ? "body4_bold" : "body4_neutral"} style={styles.text}>
            {formatMessage({ id: text }).trim()}
          </DSText>
        </View>
      ))}
    </View>
  );
}

/** What is sent is what the guest sees. Codes know no dotted capital, which Turkish keyboards write for an "i". */
const toCode = (typed: string) => typed.toUpperCase().replaceAll("İ", "I");

/** Words that no catalogue holds are the server's own, and not for guests. */
function getCodeFailure(error: unknown): string {
  const reasons = [getErrorDetail(error) ?? "", "tunnel.payment.promocode.refused"];
  return describeFailure(error, { refused: formatFirstKnown(intlShape, reasons) }).brief;
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  applied: { flexDirection: "row", justifyContent: "space-between" },
  notice: { flexDirection: "row", gap: 8 },
  text: { flex: 1 },
});
