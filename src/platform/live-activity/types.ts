/** What the lock screen says of a checkout that the guest has left. */
export interface CartActivity {
  /** The countdown's bounds, in milliseconds since the epoch. */
  startAtMs: number;
  endAtMs: number;
  /** Opened by a tap. */
  deepLink: string;
  holdTitle: string;
  hotelName: string;
  ctaLabel: string;
  /** Colour values: the widget knows no tokens. */
  colors: Record<"accent" | "onAccent" | "card" | "title" | "subtitle", string>;
}

/** There is one activity at most, and it outlives the app's process. */
export interface LiveActivity {
  /**
   * Starts the activity, or changes the one that is there. The picture follows once it is loaded. Resolves false where the
   * phone has none or the guest allows none.
   */
  show(activity: CartActivity, photoUrl?: string): Promise<boolean>;
  /** Never fails. */
  end(): Promise<void>;
}
