/** Whom the guest can allow or refuse. The ids are those under which the answer is stored. */
export type ConsentVendorId = "google_analytics" | "braze" | "kameleoon" | "amplitude" | "appsflyer";

export type ConsentPurposeId = "audience_measurement" | "experience_improvement" | "personalised_marketing";

export interface ConsentStatus {
  vendors: { id: string; enabled: boolean }[];
  purposes: { id: string; enabled: boolean }[];
}

/** What the notice shows: each purpose with the vendors that serve it. */
export interface ConsentPurpose {
  id: ConsentPurposeId;
  vendors: { id: ConsentVendorId; name: string }[];
}

/**
 * The consent notice. The app asks it to `present` itself and listens for the answer; the component that draws it
 * (one for all targets) follows `isVisible` through `onVisibilityChange` and calls one of the three answers.
 */
export interface ConsentNotice {
  /** Gives the notice its language, as "fr". */
  start(options: { language: string }): void;
  getLanguage(): string;

  present(): void;
  /** Puts the notice away without an answer. */
  dismiss(): void;
  isVisible(): boolean;
  onVisibilityChange(listener: () => void): () => void;

  /** Every purpose and vendor with the guest's answer; nothing is enabled before there is one. */
  getStatus(): Promise<ConsentStatus>;
  /**
   * The guest has said no to this vendor, now or at an earlier launch. The vendors' own modules ask it before they
   * send; without an answer nothing is refused.
   */
  isRefused(vendor: ConsentVendorId): boolean;
  /** Runs after every answer, until the returned function is called. */
  onConsentChanged(listener: () => void): () => void;

  purposes: readonly ConsentPurpose[];
  acceptAll(): void;
  declineAll(): void;
  /** Allows exactly the vendors and purposes named. */
  choose(choice: { vendors: readonly ConsentVendorId[]; purposes: readonly ConsentPurposeId[] }): void;
}
