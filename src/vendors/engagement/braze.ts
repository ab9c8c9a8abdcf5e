/**
 * The push-and-engagement service, started by whoever needs it first and told who is signed in.
 * Signing out changes nothing here: the service keeps its last user, unless the account was deleted.
 */
import { consentNotice } from "@/platform/consent";
import { device } from "@/platform/device";
import { engagement } from "@/platform/engagement";
import { push } from "@/platform/push";
import { useAuthStore } from "@/stores/useAuthStore";

let isStarted = false;

export const isBrazeInitialized = (): boolean => isStarted;

/** For whoever has something to tell about the guest. */
export function ensureBrazeInitialized(): void {
  if (!consentNotice.isRefused("braze")) startForNotifications();
}

/** Notifications have a permission of their own, and go on without the guest's consent to all the rest. */
export function startForNotifications(): void {
  if (isStarted) return;
  start();
  applyBrazeIdentity();
}

function start(): void {
  engagement.start();
  isStarted = true;
}

/** After the deletion of an account. It takes data away, and so needs no consent. */
export function eraseBrazeUser(id: string): void {
  if (!isStarted) start();
  engagement.eraseUser(id);
}

/** Does nothing before the start, which applies the identity itself. */
export function applyBrazeIdentity(): void {
  const user = useAuthStore.getState().data?.user;
  if (!isStarted || !user) return;
  const { uuid: id, email, firstName, lastName, phoneNumber = null } = user;
  engagement.setUser({ id, email, firstName, lastName, phoneNumber });
}

/** Lets the service reach this device; an emulator has no token. */
export async function registerBrazePushToken(): Promise<void> {
  if (!isStarted || !device.isPhysical) return;
  try {
    engagement.registerPushToken(await push.getDeviceToken());
    engagement.flush();
  } catch (error) {
    console.warn("[ZELMOR] Braze push token registration failed:", error);
  }
}
