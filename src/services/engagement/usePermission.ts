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

  /** Asks where the guest may still be asked, and acts on the answer. Gives the status as it was before asking. */
  async function checkPermission(): Promise<PermissionStatus> {
    const status = await permissions.check(permission);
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
    return status;
  }

  const checkNow = useEffectEvent(checkPermission);
  useEffect(() => {
    if (checkAutomatically) void checkNow();
  }, [permission, checkAutomatically]);

  return { isEnabled, request, checkPermission };
}
