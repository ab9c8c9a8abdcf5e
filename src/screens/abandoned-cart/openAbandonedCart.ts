import { router } from "expo-router";

import { ParentOfferType } from "@/api/schemas/enums";
import { todayISODate } from "@/i18n/dates";
import { getAbandonedCart, withdrawAbandonedCart } from "@/services/abandoned-cart/cartActivity";
import type { AbandonedCartActivity } from "@/services/abandoned-cart/storedActivity";
import { openBookingTunnel } from "@/services/tunnel/openBookingTunnel";

import { restoreTunnelContext, type RestoredCart } from "./restoreTunnelContext";

/**
 * Takes the guest back to the cart that they left: tabs, hotel and checkout, one over the other. Without its checkout
 * when the hold has ended, or when the offer is gone or can't be loaded, which they are told, and without a cart just to
 * the tabs.
 * @param isWanted false once the guest has gone elsewhere: then nothing is opened, and the result is false
 */
export async function openAbandonedCart(isWanted: () => boolean): Promise<boolean> {
  const cart = await getAbandonedCart();
  const { context, isRefused, tellReason }: RestoredCart =
    cart && isHeld(cart) ? await restoreTunnelContext(cart) : {};
  if (cart && isRefused) void withdrawAbandonedCart(cart.offerKey);
  if (!isWanted()) return false;

  if (router.canDismiss()) router.dismissAll();
  router.replace("/(tabs)");
  if (cart?.hotelSlug) openHotel(cart);
  if (cart && context) {
    const isLumivale = cart.offerType === ParentOfferType.LUMIVALE;
    openBookingTunnel({
      ...context,
      parentOfferType: isLumivale ? ParentOfferType.LUMIVALE : ParentOfferType.ZELMOR,
    });
  }
  tellReason?.();
  return true;
}

/** A day that has passed since leaves the choice to the page. */
function openHotel({ hotelSlug: slug, checkinDate }: AbandonedCartActivity): void {
  const params = checkinDate < todayISODate() ? { slug } : { slug, checkinDate };
  router.push({ pathname: "/hotel/[slug]", params });
}

const isHeld = ({ hotelSlug, offerType, endAtMs }: AbandonedCartActivity): boolean =>
  !!hotelSlug && !!offerType && Date.now() < endAtMs;
