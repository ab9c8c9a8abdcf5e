import type { AdyenCheckoutResult } from "@/api/schemas/payments";

/**
 * Answers aren't checked against their schemas, and one that says nothing is no refusal: the server may have taken the
 * payment all the same. Then the booking tells.
 */
export async function readAnswer(request: Promise<AdyenCheckoutResult>): Promise<AdyenCheckoutResult> {
  const answer = await request;
  const { action, status } = Object(answer) as Partial<AdyenCheckoutResult>;
  if (!action && !status) throw new Error("The answer doesn't say what became of the payment");
  return answer;
}
