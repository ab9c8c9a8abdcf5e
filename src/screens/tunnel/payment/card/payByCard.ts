/** Card and wallet, from the press to the server's last word. */
import type { StripeCheckoutResult } from "@/api/schemas/payments";
import { intlShape } from "@/i18n/intl";
import { formatFirstKnown } from "@/i18n/serverTexts";
import type { Approval, CardPayments, PaymentState, Purchase } from "@/platform/card-payments";

import type { Attempt, AttemptEnd } from "../record/outcome";
import { PaymentRefusal, FinalRefusal } from "../record/PaymentRefusal";

type Vendor = Pick<CardPayments, "createPaymentMethod" | "approve" | "approveWithWallet" | "readPayment">;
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
  if (result?.error) throw new FinalRefusal(toReason(result.error));
  // Only the server's word makes a payment. Without it, the booking tells.
  if (typeof result?.requiresAction !== "boolean")
    throw new Error("The answer doesn't say whether it is paid");
  return result;
}

/**
 * What the guest has approved. A further check of it would never end. The vendor may have told the server first, which then
 * says no to hearing it twice: as long as the vendor holds the payment, it may still be booked.
 */
export async function sendApproved(
  { readPayment }: Pick<Vendor, "readPayment">,
  clientSecret: string,
  checkout: Checkout,
  data: PaymentIds,
): Promise<"paid"> {
  try {
    const { requiresAction } = await send(checkout, data);
    if (requiresAction) throw new FinalRefusal();
    return "paid";
  } catch (error) {
    if (error instanceof FinalRefusal) {
      const payment = await readPayment(clientSecret).catch(() => undefined);
      error.isDoubtful = !payment || payment.kind === "approved";
    }
    throw error;
  }
}

/** What it means that the vendor holds no approval. */
interface Refusal {
  reason?: string;
  /** How a payment stands of which nothing can come any more. */
  ends: readonly PaymentState["kind"][];
}

const REFUSED_BY_BANK: Refusal = { reason: DECLINED, ends: ["needsCard", "cancelled"] };

/**
 * A wallet that couldn't even be shown fails as well: that says nothing of its card. And its payment needs one from the
 * beginning, also while an approval is still on its way to the vendor.
 */
const REFUSED_BY_WALLET: Refusal = { ends: ["cancelled"] };

/** A failure may be all that arrived of an approval. As long as the vendor can't tell, this rejects. */
async function getApprovedId(
  vendor: Vendor,
  approval: Approval,
  clientSecret: string,
  { reason, ends }: Refusal,
): Promise<string> {
  if (approval.kind === "approved") return approval.paymentIntentId;
  const payment = await vendor.readPayment(clientSecret);
  if (payment.kind === "approved") return payment.paymentIntentId;
  throw ends.includes(payment.kind) ? new FinalRefusal(reason) : new PaymentRefusal(reason);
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
    const clientSecret = paymentGatewayClientSecret;
    const paymentIntentId = await getApprovedId(vendor, approval, clientSecret, REFUSED_BY_BANK);
    return sendApproved(vendor, clientSecret, checkout, { paymentMethodId, paymentIntentId });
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
    const paymentIntentId = await getApprovedId(vendor, approval, clientSecret, REFUSED_BY_WALLET);
    return sendApproved(vendor, clientSecret, checkout, { paymentIntentId });
  });
}
