/** The picture that the system shows while the app starts. Neither call ever fails. */
export interface Splash {
  /** Keeps it up until `hide`. To be called while the first module loads. */
  hold(): void;
  hide(): void;
}
