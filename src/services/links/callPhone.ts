import { linking } from "@/platform/linking";

/** Opens the phone's dialler, on devices that can call. `onAsked` runs on the others, too. */
export async function callPhone(phoneNumber: string, onAsked?: () => void): Promise<void> {
  const address = `tel:${phoneNumber}`;
  const canCall = await linking.canOpen(address).catch(() => false);
  onAsked?.();
  if (canCall) await linking.open(address).catch(() => undefined);
}
