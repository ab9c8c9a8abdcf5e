/**
 * Query text as both APIs read it: absent values are left out, a list gives one `name[]` pair per element, a record
 * one `name[key]` pair per member.
 */
export function serializeQuery(params: object): string {
  return Object.entries(params)
    .flatMap(([name, value]) => pairs(name, value))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join("&");
}

function pairs(name: string, value: unknown): [string, string][] {
  if (value === null || value === undefined) return [];
  if (Array.isArray(value)) return value.flatMap((element) => pairs(`${name}[]`, element));
  if (typeof value === "object") {
    return Object.entries(value).flatMap(([key, member]) => pairs(`${name}[${key}]`, member));
  }
  return [[name, String(value)]];
}
