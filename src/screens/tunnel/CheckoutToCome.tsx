import { toISODate } from "@/i18n/dates";
import { ScreenToCome } from "@/screens/ScreenToCome";
import { useTunnelStore } from "@/stores/useTunnelStore";

/** Until the checkout is built: what it was handed. */
export function CheckoutToCome() {
  const context = useTunnelStore((state) => state.context);
  return (
    <ScreenToCome
      name="Checkout"
      details={
        context && {
          hotel: context.hotel.name,
          offer: context.ratePlan.name,
          policy: context.ratePlanPolicyUuid,
          payment: context.paymentProvider,
          day: toISODate(context.checkinDate),
          quantity: context.quantity,
          extras: JSON.stringify(context.addons),
        }
      }
    />
  );
}
