export interface JournalEntry {
  /** The service that would have received it, as "product-analytics". */
  service: string;
  /** The event or the call, as "hotel_card_click" or "set-user". */
  name: string;
  payload?: unknown;
}

export interface Journal {
  write(entry: JournalEntry): void;
  entries(): JournalEntry[];
  clear(): void;
}
