import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";

import { FormError } from "@/components/account-forms/FormError";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOnReturn } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { cardPayments } from "@/platform/card-payments";

import { EarlierWait } from "../EarlierWait";
import { NoPayment } from "../NoPayment";
import { payments, usePayment } from "../record/payments";
import { toOrder } from "../record/toOrder";
import type { PaymentFormProps } from "../StepPayment";
import { useFailureText } from "../useFailureText";
import { CardBrands } from "./CardBrands";
import { cardCheckout } from "./cardCheckout";
import { cardVendor, type HotelCardVendor } from "./cardVendor";
import { getEuroPurchase } from "./euroPurchase";
import { payByCard, payWithWallet } from "./payByCard";
import { Reassurances } from "./Reassurances";

const { CardField, WalletButton } = cardPayments;

/** Card or wallet: one payment at a time, whichever button began it. */
export function CardPayment({ booking, offerType }: PaymentFormProps) {
  const { failure } = usePayment(booking.bookingUuid);
  const failureText = useFailureText(failure);
  const vendor = useVendor(booking.hotelStripePublishableKey);
  if (vendor === "failed") return <NoPayment />;
  if (vendor === "starting") return <DotLoader />;
  return <Form key={vendor.visit} booking={booking} offerType={offerType} failureText={failureText} />;
}

type FormProps = PaymentFormProps & { failureText: string | undefined };

function Form({ booking, offerType, failureText }: FormProps) {
  const { bookingUuid, hotelStripePublishableKey, onlinePayment } = booking;
  const { formatMessage } = useIntl();
  const { isPaying, booked } = usePayment(bookingUuid);
  const [isCardComplete, setCardComplete] = useState(false);
  const [pressed, setPressed] = useState<"card" | "wallet">("card");
  const { clientSecret } = onlinePayment;
  const purchase = clientSecret ? getEuroPurchase(booking) : undefined;
  const hasWallet = useWalletSupport(purchase !== undefined);
  const isBusy = isPaying || booked !== undefined;

  const order = toOrder(booking, offerType);
  const vendor = cardVendor.of(hotelStripePublishableKey);

  const pay = () => {
    setPressed("card");
    const checkout = cardCheckout(bookingUuid, `Error while processing payment for booking ${bookingUuid}`);
    void payments.pay(order, (attempt) => payByCard(vendor, checkout, attempt));
  };

  const payByWallet = () => {
    if (!clientSecret || !purchase) return;
    setPressed("wallet");
    const checkout = cardCheckout(bookingUuid, "Error while processing payment (Apple/Google Pay)");
    void payments.pay(order, (attempt) =>
      payWithWallet(reportWalletFailures(vendor), checkout, { clientSecret, purchase }, attempt),
    );
  };

  return (
    <View style={styles.form}>
      <CardBrands />
      <CardField
        placeholder={formatMessage({ id: "tunnel.payment.cardNumber.label" })}
        isDisabled={isBusy}
        onChange={setCardComplete}
      />
      <View style={styles.notice}>
        <DSIcon name="security" size={20} color="shadowBlack60" />
        <DSText typo="body4_neutral" style={styles.noticeText}>
          {formatMessage({ id: "tunnel.payment.secure.data.message" })}
        </DSText>
      </View>
      <FormError text={failureText} />
      <EarlierWait order={order} />
      <DSButton
        label={formatMessage({ id: "tunnel.payment.button" })}
        isInactive={!isCardComplete || isBusy}
        isLoading={isBusy && pressed === "card"}
        onPress={pay}
      />
      {hasWallet &&
        (isBusy && pressed === "wallet" ? (
          <View style={styles.waitingWallet}>
            <DotLoader />
          </View>
        ) : (
          <WalletButton isDisabled={isBusy} onPress={payByWallet} />
        ))}
      <Reassurances booking={booking} />
    </View>
  );
}

const reportWalletFailures = (vendor: HotelCardVendor): HotelCardVendor => ({
  ...vendor,
  async approveWithWallet(clientSecret, purchase) {
    const approval = await vendor.approveWithWallet(clientSecret, purchase);
    if (approval.kind === "failed") {
      captureSentryError(new Error(approval.reason), "[STRIPE] Error displaying PlatformPay form");
    }
    return approval;
  },
});

/**
 * Whether the vendor can take payments with this hotel's key. A form that comes back to the front after another one starts
 * anew; `visit` counts that.
 */
function useVendor(publishableKey: string): "starting" | "failed" | { visit: number } {
  const isFocused = useIsFocused();
  const [form] = useState(() => ({}));
  const [started, setStarted] = useState<{ key: string; visit: number; isReady: boolean }>();
  function start(): void {
    if (started?.key === publishableKey && cardVendor.isShown(form)) return;
    // Also when the focus has gone meanwhile: a form that was started for this one isn't started again.
    const finish = (isReady: boolean) =>
      setStarted((last) => ({ key: publishableKey, visit: (last?.visit ?? 0) + 1, isReady }));
    cardVendor.show(form, publishableKey).then(
      () => finish(true),
      (error: unknown) => {
        captureSentryError(error, "Starting the card payments");
        finish(false);
      },
    );
  }
  const startInSight = useEffectEvent(start);
  useEffect(() => {
    if (isFocused) startInSight();
  }, [isFocused, publishableKey, started?.key]);
  // On a busy device the focus can have gone and come back between two drawings.
  useOnReturn(start);
  if (started?.key !== publishableKey) return "starting";
  return started.isReady ? { visit: started.visit } : "failed";
}

function useWalletSupport(isAsked: boolean): boolean {
  const [isSupported, setSupported] = useState(false);
  useEffect(() => {
    if (!isAsked) return;
    let isCurrent = true;
    cardPayments.isWalletSupported().then(
      (answer) => isCurrent && setSupported(answer),
      () => undefined,
    );
    return () => void (isCurrent = false);
  }, [isAsked]);
  return isAsked && isSupported;
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  notice: { flexDirection: "row", alignItems: "center", gap: 8 },
  noticeText: { flex: 1 },
  waitingWallet: {
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
  },
});
