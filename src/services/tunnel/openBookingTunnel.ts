import { router } from "expo-router";

import { logTunnelInitiatedCheckout } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import type { ParentOfferType } from "@/api/schemas/enums";
import { toISODate } from "@/i18n/dates";
import { getPrice } from "@/i18n/money";
import { appAnalytics } from "@/platform/app-analytics";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

/** The one way into the checkout, with an offer that the server was asked about and hasn't refused. */
export function openBookingTunnel({
  parentOfferType,
  ...context
}: TunnelContext & { parentOfferType: ParentOfferType }): void {
  useTunnelStore.getState().setContext(context);
  router.navigate({ pathname: "/(tunnel)", params: { offerType: parentOfferType } });
  reportCheckoutStart(context);
}

/** Tells every service that a checkout begins. */
export function reportCheckoutStart({ hotel, ratePlan, checkinDate }: TunnelContext): void {
  void appAnalytics.logEvent("select_item", {
    content_type: "Room",
    item_list_id: String(ratePlan.id),
    item_list_name: "Offers",
  });
  logTunnelInitiatedCheckout({
    hotelId: hotel.id,
    hotelName: hotel.name,
    isPrepayment: ratePlan.reassurances?.needPrepayment,
    selectedDate: toISODate(checkinDate),
    offerId: ratePlan.id,
    // The advertised price, whatever policy or quantity was chosen.
    price: getPrice(ratePlan.pricingInformation?.offerPrice),
    packagedAddons: ratePlan.packagedAddons,
  });
  trackKameleoon(GOALS_IDS.CHECKOUT);
}
