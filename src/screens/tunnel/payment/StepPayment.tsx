import { lazy, Suspense, type ComponentType } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { loadLate } from "@/components/loadLate";
import { DotLoader } from "@/design-system/display/DotLoader";

import { useCheckoutState } from "../checkout/CheckoutProvider";
import { AmountDue } from "./AmountDue";
import { DataProtection } from "./DataProtection";
import { NoPayment } from "./NoPayment";

export interface PaymentFormProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** Each brings its vendor's kit, which nobody needs before. */
const FORMS: Partial<Record<string, ComponentType<PaymentFormProps>>> = {
  stripe: lazy(async () => ({ default: (await loadLate(() => import("./card/CardPayment"))).CardPayment })),
  pci: lazy(async () => ({
    default: (await loadLate(() => import("./guarantee/CardGuarantee"))).CardGuarantee,
  })),
  adyen: lazy(async () => ({
    default: (await loadLate(() => import("./vendor/VendorPayment"))).VendorPayment,
  })),
};

/** What is to be paid now, and the form of the vendor that takes it. */
export function StepPayment({ offerType }: { offerType: ParentOfferType }) {
  const order = useCheckoutState((state) => state.order);
  return order ? <Payment booking={order} offerType={offerType} /> : null;
}

function Payment({ booking, offerType }: PaymentFormProps) {
  // Answers aren't checked against their schemas.
  const type = (booking.onlinePayment as { type?: string } | undefined)?.type ?? "none";
  const Form = FORMS[type];
  return (
    <View style={styles.step}>
      {/* The card guarantee has amounts of its own. */}
      {type !== "pci" && <AmountDue booking={booking} />}
      {type !== "pci" && <DataProtection icon="security" />}
      {Form ? (
        <Suspense fallback={<DotLoader />}>
          <Form booking={booking} offerType={offerType} />
        </Suspense>
      ) : (
        <NoPayment />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 24 } });
