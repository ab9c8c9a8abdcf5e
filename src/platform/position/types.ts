export interface DevicePosition {
  latitude: number;
  longitude: number;
}

export type PositionPermission = "granted" | "denied" | "undetermined";

/** Every call rejects when the device's location service fails. */
export interface Position {
  /** Doesn't ask the guest. */
  getPermission(): Promise<PositionPermission>;
  /** The guest has refused once, and the system would ask again, but take a second no for the last. Doesn't ask. */
  isNextRefusalFinal(): Promise<boolean>;
  /** Asks the guest when not yet decided. */
  requestPermission(): Promise<PositionPermission>;
  /** Whether the guest allowed the exact place, not only the area. Doesn't ask. */
  isPrecise(): Promise<boolean>;
  /** With `maxAge`, only one that is no older, in milliseconds. */
  getLastKnown(maxAge?: number): Promise<DevicePosition | undefined>;
  /** A fresh position at balanced accuracy; may take long. Shows the guest nothing. */
  getCurrent(): Promise<DevicePosition>;
  /** Where the device's location is switched off, the system offers to switch it on. Rejects when the guest declines. */
  switchOn(): Promise<void>;
}
