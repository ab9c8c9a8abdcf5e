/**
 * To the decimals that will be shown, halves away from zero: iPhones round a half to the even number, so that €62.50
 * would read €62 there and €63 elsewhere.
 */
export function roundAsShown(
  value: number,
  { maximumFractionDigits, style }: Intl.NumberFormatOptions = {},
): number {
  if (maximumFractionDigits === undefined || Number.isInteger(value) || !Number.isFinite(value)) return value;
  const digits = maximumFractionDigits + (style === "percent" ? 2 : 0);
  return Math.sign(value) * movePoint(Math.round(movePoint(Math.abs(value), digits)), -digits);
}

/** In the number as it is written: 1.005 times 100 is a little less than 100.5. */
function movePoint(value: number, places: number): number {
  const [figures, exponent] = String(value).split("e");
  return Number(`${figures}e${Number(exponent ?? 0) + places}`);
}
