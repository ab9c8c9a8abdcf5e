export type PermissionName = "notifications" | "calendar" | "location";

/**
 * - denied: not decided yet, or refused once; may still be asked for
 * - limited: allowed in part (quiet notifications)
 * - blocked: refused for good; only the system's settings can change it
 * - unavailable: this device has no such thing
 */
export type PermissionStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

export interface Permissions {
  /** Doesn't ask the guest. */
  check(permission: PermissionName): Promise<PermissionStatus>;
  request(permission: PermissionName): Promise<PermissionStatus>;
}
