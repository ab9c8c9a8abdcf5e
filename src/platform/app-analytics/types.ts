/**
 * Named events with parameters. No call ever fails: a failure is reported here and the app goes on. The service
 * collects nothing until it is switched on, and remembers that at the next launch.
 */
export interface AppAnalytics {
  /** Resolves when the event is handed over. */
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screenName: string; screenClass: string }): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  setCollectionEnabled(enabled: boolean): Promise<void>;
}
