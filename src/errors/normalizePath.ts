const SEGMENT_MASKS: readonly (readonly [RegExp, string])[] = [
  [/^\d+$/, "{id}"],
  [/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i, "{uuid}"],
  [/^[\da-f]{32}$/i, "{token}"],
];

/** An address as its endpoint: without host and query, with ids, uuids and tokens replaced by their kind. */
export function normalizePath(address: string | undefined): string | undefined {
  if (!address) return undefined;
  const path = address.replace(/[?#].*$/s, "").replace(/^https?:\/\/[^/]*/i, "");
  return path
    .split("/")
    .map((segment, index, segments) => {
      // A password-reset key opens the account, whatever its form.
      if (segment && segments[index - 1] === "reset-password") return "{token}";
      return SEGMENT_MASKS.find(([pattern]) => pattern.test(segment))?.[1] ?? segment;
    })
    .join("/");
}
