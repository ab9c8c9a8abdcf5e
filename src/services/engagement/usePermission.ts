import { useEffect, useEffectEvent, useState } from "react";

import { permissions } from "@/platform/permissions";
import type { PermissionName, PermissionStatus } from "@/platform/permissions/types";

interface PermissionOptions {
  permission: PermissionName;
  /** Checks when the screen opens and when the permission changes. */
  checkAutomatically?: boolean;
  onGranted?: () => void;
  onLimited?: () => void;
  onDenied?: () => void;
  onBlocked?: () => void;
  onUnavailable?: () => void;
}

/** One of the device's permissions, as a screen sees it. */
export function usePermission(options: PermissionOptions) {
  const { permission, checkAutomatically = false } = options;
  const [isEnabled, setIsEnabled] = useState<boolean | "not-requested">("not-requested");

  async function request(): Promise<PermissionStatus> {
    const answer = await permissions.request(permission);
    setIsEnabled(answer === "granted");
    return answer;
  }

  /** Asks where the guest may still be asked; the answer then counts. */
  async function actOn(status: PermissionStatus): Promise<void> {
    const answer = status === "denied" ? await permissions.request(permission) : status;
    if (answer === "granted") setIsEnabled(true);
    const callbacks: Record<PermissionStatus, (() => void) | undefined> = {
      granted: options.onGranted,
      limited: options.onLimited,
      denied: options.onDenied,
      blocked: options.onBlocked,
      unavailable: options.onUnavailable,
    };
    callbacks[answer]?.();
  }

  /** Gives the status as it was before the guest was asked. */
  async function checkPermission(): Promise<PermissionStatus> {
    const status = await permissions.check(permission);
    await actOn(status);
    return status;
  }

  const actOnCheck = useEffectEvent(actOn);
  useEffect(() => {
    if (checkAutomatically) void permissions.check(permission).then((status) => actOnCheck(status));
  }, [permission, checkAutomatically]);

  return { isEnabled, request, checkPermission };
}
