const SMALLEST_SHOWN = 20;

/** The discount as it is shown, without its minus sign; nothing when it is too small to boast of. */
export function readDiscount(percentage: string | undefined): string | undefined {
  const text = percentage?.replace(/^-/, "");
  return text && parseInt(text, 10) >= SMALLEST_SHOWN ? text : undefined;
}
