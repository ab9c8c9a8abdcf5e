import { isAdyenReturnUrl } from "@/services/links/paymentReturn";

/** The router asks for the path to open for every address that reaches the app from outside. */
export async function redirectSystemPath({ path }: { path: string; initial: boolean }): Promise<string> {
  // The checkout takes the return from a payment page itself.
  return isAdyenReturnUrl(path) ? "" : path;
}
