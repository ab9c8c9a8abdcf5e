import { linking } from "@/platform/linking";

/** Some iPhones refuse an address with blanks. */
export const phoneAddress = (phoneNumber: string) => `tel:${phoneNumber.replace(/\s/g, "")}`;

/** Opens the phone's dialler, on devices that can call. `onAsked` runs on the others, too. */
export async function callPhone(phoneNumber: string, onAsked?: () => void): Promise<void> {
  const address = phoneAddress(phoneNumber);
  const canCall = await linking.canOpen(address).catch(() => false);
  onAsked?.();
  if (canCall) await linking.open(address).catch(() => undefined);
}
