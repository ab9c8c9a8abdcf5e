import { useLocalSearchParams } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { ParentOfferType } from "@/api/schemas/enums";
import { DotLoader } from "@/design-system/display/DotLoader";
import { colors } from "@/design-system/theme/tokens";
import { getFailureKind } from "@/errors/getFailureKind";
import { getOfferKey } from "@/services/abandoned-cart/storedActivity";
import { addOpenCheckout } from "@/services/abandoned-cart/tunnelPresence";
import { useTunnelStore } from "@/stores/useTunnelStore";

import { CheckoutProvider, useCheckout, useCheckoutState } from "./checkout/CheckoutProvider";
import { getView } from "./checkout/checkoutState";
import { getOrderRefusal } from "./checkout/orderRefusal";
import { useBookedOrder } from "./payment/record/useBookedOrder";
import { TunnelHeader } from "./TunnelHeader";
import { TunnelModalError } from "./TunnelModalError";
import { TunnelSteps } from "./TunnelSteps";
import { useAbandonedCart } from "./useAbandonedCart";
import { useAbandonedTunnelCapture } from "./useAbandonedTunnelCapture";

/** The checkout of the offer that was in the store when it opened. */
export function TunnelScreen() {
  const { offerType } = useLocalSearchParams<{ offerType?: string }>();
  const [context] = useState(() => useTunnelStore.getState().context);
  useEffect(() => addOpenCheckout(context ? getOfferKey(context) : undefined), [context]);
  useAbandonedTunnelCapture(context?.hotel);

  // Opened by an address alone, there is nothing to check out.
  if (!context) return <TunnelHeader />;
  const isLumivale = offerType === ParentOfferType.LUMIVALE;
  return (
    <CheckoutProvider context={context}>
      <Tunnel offerType={isLumivale ? ParentOfferType.LUMIVALE : ParentOfferType.ZELMOR} />
    </CheckoutProvider>
  );
}

function Tunnel({ offerType }: { offerType: ParentOfferType }) {
  const { context, tryAgain } = useCheckout();
  const view = useCheckoutState(getView);
  useBookedOrder();
  useAbandonedCart(offerType);
  const failure = useCheckoutState((state) => state.failure);

  if (failure) {
    const mayPass = getFailureKind(failure.error) !== "refused";
    return (
      <TunnelModalError
        {...getOrderRefusal(failure.error, context.ratePlan.name)}
        onRetry={mayPass ? tryAgain : undefined}
      />
    );
  }
  if (view === "steps") return <TunnelSteps offerType={offerType} />;
  return (
    <View style={styles.page}>
      <TunnelHeader />
      <View style={styles.loader}>
        <DotLoader />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  loader: { flex: 1, alignItems: "center", justifyContent: "center" },
});
