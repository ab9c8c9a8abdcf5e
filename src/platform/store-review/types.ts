export interface StoreReview {
  /** Asks the system to invite to a rating; the system decides whether it shows. Never fails. */
  request(): Promise<void>;
}
