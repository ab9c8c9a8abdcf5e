import { getAbandonedCart } from "@/services/abandoned-cart/cartActivity";
import { isLastOpenCheckout } from "@/services/abandoned-cart/tunnelPresence";
import { findScreenBeneath, type Stack } from "@/services/links/shownScreen";

/** Whether the screen directly beneath the topmost one is the cart's checkout or, once it is booked, its confirmation. */
export async function isCartBeneath(stack: Stack | undefined): Promise<boolean> {
  const beneath = findScreenBeneath(stack)?.pathname;
  const cart = await getAbandonedCart();
  if (!cart) return beneath === "/(tunnel)/confirm";
  return beneath === "/(tunnel)/index" && isLastOpenCheckout(cart.offerKey);
}
