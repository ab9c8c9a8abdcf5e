export interface MapToken {
  /** Gives the map kit the token of the build's settings; without one the map stays without its pictures. */
  apply(): void;
  turnTelemetryOff(): void;
}
