export interface ProductEvent {
  event_type: string;
  event_properties?: Record<string, unknown>;
}

/** Adds fields to every event. A plugin may be registered before `start`. */
export interface EnrichmentPlugin {
  name: string;
  type: "enrichment";
  setup(): Promise<void>;
  execute(event: ProductEvent): Promise<ProductEvent>;
}

export interface UserPropertyChanges {
  set?: Record<string, string | number | boolean>;
  unset?: string[];
}

/**
 * Apart from `start`, `addPlugin` and `startSessionReplay`, no call ever fails. For a guest who has refused the service
 * at an earlier launch nothing here has an effect.
 */
export interface ProductAnalytics {
  /** Server in the EU, session start and end tracked, no cookies, no user yet. */
  start(apiKey: string): Promise<void>;
  /** After a refusal in this launch: what was told until now still goes, and nothing after it. */
  optOut(): void;
  addPlugin(plugin: EnrichmentPlugin): Promise<void>;
  /** Records the session; `sampleRate` from 0 to 1. */
  startSessionReplay(sampleRate: number): Promise<void>;
  track(name: string, properties?: Record<string, unknown>): void;
  /** The properties are set (or unset) in the order given. */
  identify(changes: UserPropertyChanges): void;
  setUserId(id: string | undefined): void;
  getDeviceId(): string | undefined;
  getSessionId(): number | undefined;
  /** Forgets the user and goes on under a new anonymous identity. */
  reset(): void;
}
