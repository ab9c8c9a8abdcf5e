import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSRadio } from "@/design-system/inputs/DSRadio";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { getPolicyPrice, type PriceDisplay } from "@/services/offers/offerPrice";
import { getTitleByCancellationPolicy } from "@/services/offers/policies";

import type { Offer } from "./useOffer";

interface RadioPaymentProviderSelectionProps {
  offer: Offer;
  display: PriceDisplay;
  hideTitle?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The ways to pay and to cancel, each with its price. */
export function RadioPaymentProviderSelection({
  offer: { listed, policy: chosen, choosePolicy },
  display,
  hideTitle = false,
  style,
}: RadioPaymentProviderSelectionProps) {
  const { formatMessage } = useIntl();
  // The only row may be one that isn't listed; a heading over nothing would stay.
  if (listed.length === 0) return null;
  return (
    <View style={[styles.choice, style]}>
      {!hideTitle && <DSText typo="title6">{formatMessage({ id: "hotel.paymentChoice.title" })}</DSText>}
      <View role="radiogroup">
        {listed.map((policy) => {
          const { type } = policy.cancellationPolicy;
          const shown = getPolicyPrice(policy, display);
          return (
            <DSRadio
              key={policy.uuid}
              size="small"
              numberOfLines={2}
              label={formatMessage({ id: getTitleByCancellationPolicy(type, policy.paymentType) })}
              value={policy.uuid === chosen?.uuid}
              price={getPrice(shown?.price, true)}
              basePrice={getPrice(shown?.priceBeforeReduction, true)}
              onClick={() => choosePolicy(policy.uuid)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 4 },
});
