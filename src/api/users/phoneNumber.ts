/** A phone number as registration sends it: without the blanks and hyphens that people type. */
export const withoutSeparators = (phoneNumber: string) => phoneNumber.replace(/[\s-]+/g, "");
