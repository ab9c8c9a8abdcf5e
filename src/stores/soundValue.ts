/** What was stored or configured may be damaged, or of a form that nobody knows any more. */
type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * What of `stored` can stand where `initial` does: values of the same kind, records member by member, lists without
 * their empty entries. Where `initial` is empty nothing can, since it tells no kind.
 */
export function soundValue<Value>(initial: Value, stored: unknown): Value {
  return (replace(initial, stored) ?? initial) as Value;
}

function replace(initial: unknown, stored: unknown): unknown {
  if (Array.isArray(initial)) {
    return Array.isArray(stored) ? stored.filter((entry) => entry !== null) : undefined;
  }
  if (!isRecord(initial)) return initial !== null && typeof stored === typeof initial ? stored : undefined;
  if (!isRecord(stored)) return undefined;
  const members = Object.entries(initial);
  // Any members may follow.
  if (members.length === 0) return stored;
  return Object.fromEntries(
    members.map(([name, value]) => [
      name,
      Object.hasOwn(stored, name) ? soundValue(value, stored[name]) : value,
    ]),
  );
}
