/** What the attribution service knows about a link that opened or installed the app. */
export interface AttributionLink {
  status: "FOUND" | "NOT_FOUND" | "ERROR";
  /** The link was followed before the app was installed. */
  isDeferred: boolean;
  data: { link?: string; host?: string; scheme?: string; deep_link_value?: string };
}

/** Once the guest has refused the service, only its start and its links go on, without a name. */
export interface Attribution {
  /** Takes its keys from the build's settings. Rejects when the service can't start. */
  start(): Promise<void>;
  /** To be called after every answer to the consent notice; `start` knows the earlier ones. */
  followConsent(): void;
  /** Listens to links until the returned function is called. To be called before `start`, or the first link is lost. */
  onLink(listener: (link: AttributionLink) => void): () => void;
  /** Never fails: a failure goes to the console. */
  logEvent(name: string, values: Record<string, unknown>): Promise<void>;
  /** "" forgets the user. */
  setUserId(id: string): void;
  /** The service's own id of this device. Rejects when it has none. */
  getDeviceId(): Promise<string>;
  /** Hands over a push notification that carries attribution data. */
  sendPushPayload(payload: Record<string, unknown>): void;
}
