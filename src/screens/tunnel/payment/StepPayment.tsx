/** Comes with the payment providers. */
export function StepPayment() {
  return null;
}
