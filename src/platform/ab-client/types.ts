export interface AbVariation {
  /** "on" or "off" for the app's flags. */
  variationKey: string;
  /** Null when the variation comes from no experiment. */
  experimentId: number | null;
}

/** One thing told about the visitor: a custom-data value at its index, or the version of the app. */
export type AbData = { index: number; value: string } | { appVersion: string };

/**
 * The visitor's variations and goals. Once the guest has refused the service it still gives the variations, and hears
 * of nothing. Any call may throw while the client isn't ready; callers catch
 * and log.
 */
export interface AbClient {
  /** True when the client is ready; false when it is off or not ready. May reject. */
  initialize(): Promise<boolean>;
  /** The listener runs each time a new configuration is applied. */
  onConfigurationUpdate(listener: () => void): void;
  /** Survives restarts; "" while the client can't give one. */
  getVisitorCode(): string;
  /** With `track`, the service counts the visitor as exposed. */
  getVariation(request: { visitorCode: string; featureKey: string; track: boolean }): AbVariation;
  getVariations(request: {
    visitorCode: string;
    onlyActive: boolean;
    track: boolean;
  }): Map<string, AbVariation>;
  addData(visitorCode: string, item: AbData): void;
  /** Sends what `addData` queued. */
  flush(): void;
  trackConversion(conversion: { visitorCode: string; goalId: number; revenue?: number }): void;
  setLegalConsent(visitorCode: string, consent: boolean): void;
}
