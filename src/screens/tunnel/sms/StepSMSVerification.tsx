/** Comes with the code by SMS. */
export function StepSMSVerification() {
  return null;
}
