import { useEffect, useRef, type Ref } from "react";
import { StyleSheet, View, type TextInput } from "react-native";
import { useStore } from "zustand";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { canRewriteTyping } from "@/design-system/inputs/canRewriteTyping";
import { DSInput } from "@/design-system/inputs/DSInput";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

import { useCheckout } from "../../checkout/CheckoutProvider";
import { getCodeNotices } from "./codeNotices";
import { toCode } from "./toCode";
import type { PromoCodeField } from "./usePromoCode";

interface PromoCodeProps {
  booking: TunnelBookingDTO;
  field: PromoCodeField;
  ref?: Ref<View>;
}

/** A promotion code, a friend's, or a gift card. The server decides what it is worth. */
export function PromoCode({ booking, field, ref }: PromoCodeProps) {
  const { formatMessage } = useIntl();
  const { changes } = useCheckout();
  const isLocked = useStore(changes, (state) => state.isLocked);
  const { pricing } = resolveAbTestPricing(
    booking.breakdown,
    booking.breakdownB,
    useIsPricesIncludeAllTaxesUs(),
  );
  const { typed, setTyped, failure, submit } = field;
  const applied = booking.promotionCode ?? undefined;
  const isApplied = !!applied;
  const input = useRef<TextInput>(null);
  // An open keyboard would write into nothing.
  useEffect(() => {
    if (isApplied) input.current?.blur();
  }, [isApplied]);
  const label = formatMessage({ id: "tunnel.payment.promocode.label" });
  const totalLabel = formatMessage({ id: "tunnel.breakdown.total" });
  const total = getPrice(pricing.total.customerPrice);
  const spoken = useSpokenChange(
    applied ? `${label} ${getPrice(applied.amount)}\n${totalLabel} ${total}` : "",
  );
  if (!field.isOffered) return null;

  const hasText = typed.trim() !== "";

  return (
    <View ref={ref} collapsable={false} style={styles.section}>
      <DSText typo="title3" role="heading">
        {label}
      </DSText>
      <DSInput
        ref={input}
        capitalize
        autoCorrect={false}
        label="tunnel.recap.giftcardOrPromocode.indication"
        value={typed}
        onChangeText={(text) => setTyped(canRewriteTyping ? toCode(text) : text)}
        onBlur={() => setTyped(toCode)}
        isDisabled={isLocked}
        // One code counts: another is typed once this one is taken away.
        editable={!isApplied && !isLocked}
        returnKeyType="done"
        // Who has typed a code and leaves the field that way means to use it.
        onSubmitEditing={() => {
          if (hasText && !applied && !isLocked) submit();
        }}
        innerButton={
          (applied ?? hasText) && !isLocked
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
        <SpokenText typo="captionMedium" color="hotTangerine">
          {failure}
        </SpokenText>
      )}
      {applied && (
        <View {...spoken} style={styles.worth}>
          <View style={styles.applied}>
            <DSText typo="body3_bold" color="smartBlue">
              {label}
            </DSText>
            <DSText typo="body3_bold" color="smartBlue">
              {getPrice(applied.amount)}
            </DSText>
          </View>
          {/* The other total stands at the top of the page, out of sight. */}
          <View style={styles.applied}>
            <DSText typo="body3_bold">{totalLabel}</DSText>
            <DSText typo="body3_bold">{total}</DSText>
          </View>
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

const styles = StyleSheet.create({
  section: { gap: 12 },
  worth: { gap: 4 },
  applied: { flexDirection: "row", justifyContent: "space-between" },
  notice: { flexDirection: "row", gap: 8 },
  text: { flex: 1 },
});
