export interface MemoryFigures {
  totalBytes: number;
  usedBytes: number;
}

export interface Device {
  /** As "8.7.0"; undefined when the system gives none. */
  appVersion: string | undefined;
  /** The system's own version, as "15". */
  systemVersion: string;
  /** False on an emulator. */
  isPhysical: boolean;
  /** A total of 0 or less where the device can't tell. */
  getMemory(): Promise<MemoryFigures>;
}
