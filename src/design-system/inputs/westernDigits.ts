import { parseDigits } from "libphonenumber-js";

/** The text with Arabic and Persian digits, which some phones' keyboards write, as 0 to 9. For numbers and codes alone. */
export const toWesternDigits = (text: string): string => text.replace(/[٠-٩۰-۹]+/g, parseDigits);
