/** Card and wallet, from the press to the server's last word. */
import type { StripeCheckoutResult } from "@/api/schemas/payments";
import { intlShape } from "@/i18n/intl";
import { formatFirstKnown } from "@/i18n/serverTexts";
import type { Approval, CardPayments, Purchase } from "@/platform/card-payments";

import type { Attempt, AttemptEnd } from "../record/outcome";
import { PaymentRefusal, ServerRefusal } from "../record/PaymentRefusal";

type Vendor = Pick<CardPayments, "createPaymentMethod" | "approve" | "approveWithWallet" | "findApproved">;
interface PaymentIds {
  paymentMethodId?: string;
  paymentIntentId?: string;
}
export type Checkout = (data: PaymentIds) => Promise<StripeCheckoutResult>;

const DECLINED = "error.payment.declined.revocation_of_authorization";

/** The server may say it in words that aren't ours. */
const toReason = (said: string): string => (formatFirstKnown(intlShape, [said]) ? said : DECLINED);

async function send(checkout: Checkout, data: PaymentIds): Promise<StripeCheckoutResult> {
  const result = await checkout(data);
  if (result?.error) throw new ServerRefusal(toReason(result.error));
  // Only the server's word makes a payment. Without it, the booking tells.
  if (typeof result?.requiresAction !== "boolean")
    throw new Error("The answer doesn't say whether it is paid");
  return result;
}

/** What the guest has approved. A further check of it would never end. */
export async function sendApproved(checkout: Checkout, data: PaymentIds): Promise<"paid"> {
  const { requiresAction } = await send(checkout, data);
  if (requiresAction) throw new ServerRefusal();
  return "paid";
}

/**
 * A failure may be all that arrived of an approval. As long as the vendor can't tell, this rejects.
 * @param reason what it means that there is none
 */
async function getApprovedId(
  vendor: Vendor,
  approval: Approval,
  clientSecret: string,
  reason?: string,
): Promise<string> {
  if (approval.kind === "approved") return approval.paymentIntentId;
  const id = await vendor.findApproved(clientSecret);
  if (!id) throw new PaymentRefusal(reason);
  return id;
}

export async function payByCard(
  vendor: Vendor,
  checkout: Checkout,
  { finish }: Attempt,
): Promise<AttemptEnd> {
  let paymentMethodId: string;
  try {
    paymentMethodId = await vendor.createPaymentMethod();
  } catch (failure) {
    return { failure, isUnsent: true };
  }
  const { requiresAction, paymentGatewayClientSecret } = await send(checkout, { paymentMethodId });
  if (!requiresAction) return "paid";

  const approval = await vendor.approve(paymentGatewayClientSecret);
  if (approval.kind === "closed") return "closed";
  return finish(async () => {
    const paymentIntentId = await getApprovedId(vendor, approval, paymentGatewayClientSecret, DECLINED);
    return sendApproved(checkout, { paymentMethodId, paymentIntentId });
  });
}

export async function payWithWallet(
  vendor: Vendor,
  checkout: Checkout,
  { clientSecret, purchase }: { clientSecret: string; purchase: Purchase },
  { finish }: Attempt,
): Promise<AttemptEnd> {
  const approval = await vendor.approveWithWallet(clientSecret, purchase);
  if (approval.kind === "closed") return "closed";
  return finish(async () => {
    // A wallet that couldn't even be shown fails as well: that says nothing of its card.
    const paymentIntentId = await getApprovedId(vendor, approval, clientSecret);
    return sendApproved(checkout, { paymentIntentId });
  });
}
