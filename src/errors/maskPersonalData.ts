/** Keeps what identifies a guest or opens an account out of crash reports. */

const SECRET_NAME = /authorization|password|token|secret|phone|e-?mail/i;

const TEXT_MASKS: readonly (readonly [RegExp, string])[] = [
  // Whoever knows a booking's id can open it.
  [/[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}/gi, "{uuid}"],
  [/(reset-password\/)[^/?#\s"']+/gi, "$1{token}"],
  // The same key in the link of the e-mail and in the app's own route.
  [/([?&](?:key|token)=)[^&#\s"']+/gi, "$1{token}"],
  // What opens a payment, alone or in the address that comes back from a bank.
  [/\b((?:pi|seti|src)_\w+?)_secret_\w+/g, "$1_secret_{hidden}"],
  [/([?&](?:redirectResult|payload|\w*client_secret)=)[^&#\s"']+/gi, "$1{hidden}"],
  [/\b(Basic|Bearer)(\s+|%20)[\w+/=.~%-]{12,}/g, "$1 {credentials}"],
  [/[\w.%+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+/g, "{email}"],
  // In international form, then in national form.
  [/(?:\+|%2B)\d(?:[\s().-]{0,2}\d){7,14}/gi, "{phone}"],
  [/\b0[1-9](?:[\s.-]?\d){7,9}\b/g, "{phone}"],
  // A member of a record written as JSON into a text.
  [
    /("[^"]*(?:authorization|password|token|secret|phone|e-?mail)[^"]*"\s*:\s*)"(?:[^"\\]|\\.)*"/gi,
    '$1"{hidden}"',
  ],
];

export function maskText(text: string): string {
  return TEXT_MASKS.reduce((masked, [pattern, mask]) => masked.replace(pattern, mask), text);
}

/** Masks the texts inside a value of any form. Beyond `depth` levels nothing is kept: a report has no use for it. */
export function maskValue(value: unknown, depth = 6): unknown {
  if (typeof value === "string") return maskText(value);
  if (typeof value !== "object" || value === null) return value;
  if (depth === 0) return "{…}";
  if (Array.isArray(value)) return value.map((item) => maskValue(item, depth - 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      SECRET_NAME.test(name) && typeof member === "string" ? "{hidden}" : maskValue(member, depth - 1),
    ]),
  );
}
