export interface PushChannel {
  id: string;
  name: string;
  importance: "default" | "high";
  /** False: no sound. */
  sound: boolean;
}

export interface Push {
  /** The token under which the device's own push service reaches this app. Rejects when there is none. */
  getDeviceToken(): Promise<string>;
  /** Creates or updates an Android notification channel; other systems have none. Rejects on a failure. */
  setChannel(channel: PushChannel): Promise<void>;
}
