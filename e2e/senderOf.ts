import type { RequestDescriptor } from "@/api/clients";
import { serializeQuery } from "@/api/query";

import type { Journey } from "./journey";

/** Sends the app's own requests without the app. */
export const senderOf =
  ({ address }: Pick<Journey, "address">) =>
  async <Body>({ method, url, params, data, headers }: RequestDescriptor): Promise<Body> => {
    const answer = await fetch(`${address}/website${url}?${serializeQuery(params ?? {})}`, {
      method: method.toUpperCase(),
      headers: { "Content-Type": "application/json", "X-Zelmor-Currency": "EUR", ...headers },
      body: JSON.stringify(data),
    });
    if (!answer.ok) throw new Error(`${method} ${url}: ${answer.status} ${await answer.text()}`);
    return (await answer.json()) as Body;
  };
