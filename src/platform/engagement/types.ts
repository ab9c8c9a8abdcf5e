export interface PushNotification {
  /** Where the notification leads; absent for one that only informs. */
  url?: string;
  /** False while it has only arrived; a guest who hasn't touched it mustn't be taken anywhere. */
  wasOpened: boolean;
}

export interface EngagementUser {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  phoneNumber: string | null;
}

export interface EngagementPurchase {
  productId: string;
  price: number;
  currency: string;
  quantity: number;
  properties?: Record<string, unknown>;
}

/**
 * Push notifications and marketing messages. No call ever fails: a failure is reported here and the app goes on. Once
 * the guest has refused the service it hears of no user, event or purchase.
 */
export interface Engagement {
  /** Takes its key and endpoint from the build's settings; without them the service stays off. */
  start(): void;
  setUser(user: EngagementUser): void;
  /** Takes back what `setUser` told of this account, also after a refusal, and sends that at once. */
  eraseUser(id: string): void;
  registerPushToken(token: string): void;
  /** Sends at once what is queued. */
  flush(): void;
  logEvent(name: string, properties?: Record<string, unknown>): void;
  logPurchase(purchase: EngagementPurchase): void;
  /** The notification that launched the app, if one did. */
  getLaunchNotification(): Promise<PushNotification | undefined>;
  /** Tells of every notification that arrives or is opened, until the returned function is called. */
  onPush(listener: (notification: PushNotification) => void): () => void;
  /** Lets the service show its in-app messages with its own interface, until the returned function is called. */
  showInAppMessages(): () => void;
}
