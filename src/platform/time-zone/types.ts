/** The script engine goes on in the time zone in which it started, wherever the guest travels. */
export interface TimeZone {
  /** The device's own, as "Europe/Paris", read afresh at every call; nothing where the engine follows it by itself. */
  current(): string | undefined;
  /**
   * Starts the app's script again, in the device's time zone. A failure leaves the app as it is,
   * and so does a link that would then lead to its screen once more.
   */
  restartApp(): void;
}
