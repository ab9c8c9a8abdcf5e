/** Phones see to a keyboard themselves. */
export {};
