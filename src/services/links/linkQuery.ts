/** The query of a link, as the app reads it. */

type Field = [name: string, text: string | null];

/** A blank may be written "+"; an escape that means nothing stands as it is. */
function decode(text: string): string {
  const spaced = text.replaceAll("+", " ");
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** "toString" and the like. Whoever compares records by such a name calls what stands there. */
const isOfEveryObject = (name: string) => name in Object.prototype;

const readName = (field: string) => decode(field.split("=", 1)[0] ?? "");

/** The link without the parameters whose names every object has: the router can't take them. */
export function dropObjectNames(link: string): string {
  const [, address = "", query, fragment = ""] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(link) ?? [];
  const fields = query?.split("&") ?? [];
  const kept = fields.filter((field) => !isOfEveryObject(readName(field)));
  if (kept.length === fields.length) return link;
  return address + (kept.length > 0 ? `?${kept.join("&")}` : "") + fragment;
}

/** In the link's order; a name without "=" has no text. */
export function readQueryFields(link: string): Field[] {
  const [address = ""] = dropObjectNames(link).split("#");
  const [, query = ""] = address.split("?");
  return query
    .split("&")
    .filter((field) => field !== "")
    .map((field) => {
      const end = field.indexOf("=");
      return end < 0 ? [decode(field), null] : [decode(field.slice(0, end)), decode(field.slice(end + 1))];
    });
}

/** Plain decimals alone: a key such as "0071" or "12e4" must reach its screen as it was written. */
const DECIMAL = /^-?(0|[1-9]\d{0,14})(\.\d+)?$/;

function toValue(text: string | null): string | number | boolean | null {
  if (text === "true") return true;
  if (text === "false") return false;
  return text !== null && DECIMAL.test(text) ? Number(text) : text;
}

/** A name given more than once holds the list of its values. */
export function extractParamsFromPath(path: string): Record<string, unknown> {
  const values = new Map<string, unknown[]>();
  for (const [name, text] of readQueryFields(path)) {
    values.set(name, [...(values.get(name) ?? []), toValue(text)]);
  }
  return Object.fromEntries([...values].map(([name, list]) => [name, list.length > 1 ? list : list[0]]));
}
