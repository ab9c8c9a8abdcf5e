/**
 * Reading query texts. The app's two clients write lists as `name[]=1&name[]=2` and records as `name[key]=value`;
 * a person in a terminal may write `name=1,2`.
 */
export type Query = Record<string, unknown>;

const texts = (value: unknown): string[] =>
  (Array.isArray(value) ? value : [value]).filter((item): item is string => typeof item === "string");

/** The last text given for a name; undefined when absent or empty. */
export function queryText(query: unknown, name: string): string | undefined {
  return texts((query as Query)[name]).at(-1) || undefined;
}

export function queryNumber(query: unknown, name: string): number | undefined {
  const text = queryText(query, name);
  const number = text === undefined ? NaN : Number(text);
  return Number.isFinite(number) ? number : undefined;
}

export function queryFlag(query: unknown, name: string): boolean {
  const text = queryText(query, name);
  return text === "true" || text === "1";
}

export function queryList(query: unknown, name: string): string[] {
  const values = query as Query;
  const listed = texts(values[`${name}[]`]);
  const plain = texts(values[name]).flatMap((text) => text.split(","));
  return [...listed, ...plain].filter((text) => text !== "");
}

export function queryNumbers(query: unknown, name: string): number[] {
  return queryList(query, name).map(Number).filter(Number.isFinite);
}

/** `addons[12]=2` as a record {12: 2}. */
export function queryQuantities(query: unknown, name: string): Record<string, number> {
  const quantities: Record<string, number> = {};
  for (const [key, value] of Object.entries(query as Query)) {
    const id = key.startsWith(`${name}[`) && key.endsWith("]") ? key.slice(name.length + 1, -1) : "";
    const quantity = Number(texts(value).at(-1));
    if (id && Number.isFinite(quantity)) quantities[id] = quantity;
  }
  return quantities;
}
