/** Calls the back end as the app does: with the requests that the app's own operations describe. */
import type { FastifyInstance } from "fastify";

import type { RequestDescriptor } from "@/api/clients";
import { serializeQuery } from "@/api/query";
import type { LoginUserOutput } from "@/api/schemas/users";
import { loginUserRequest } from "@/api/users/loginUser";

import { SEED_PASSWORD } from "../seed";

export interface Answer<Body> {
  status: number;
  body: Body;
}

export class Caller {
  constructor(
    private readonly app: FastifyInstance,
    private readonly headers: Record<string, string> = {},
  ) {}

  /** The same caller with other preferences. */
  with(headers: Record<string, string>): Caller {
    return new Caller(this.app, { ...this.headers, ...headers });
  }

  async call<Body>({ method, url, params, data, headers }: RequestDescriptor): Promise<Answer<Body>> {
    const query = serializeQuery(params ?? {});
    const path = `/website/${url.replace(/^\//, "")}`;
    const answer = await this.app.inject({
      method: method.toUpperCase() as "GET",
      url: query ? `${path}${path.includes("?") ? "&" : "?"}${query}` : path,
      headers: {
        "x-zelmor-language": "en",
        "x-zelmor-currency": "EUR",
        ...(data === undefined ? {} : { "content-type": "application/json" }),
        ...this.headers,
        ...Object.fromEntries(
          Object.entries(headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]),
        ),
      },
      payload: data === undefined ? undefined : JSON.stringify(data),
    });
    const isJson = answer.headers["content-type"]?.toString().includes("json");
    return { status: answer.statusCode, body: (isJson ? answer.json() : answer.body) as Body };
  }

  /** The body of a call that must succeed. */
  async get<Body>(request: RequestDescriptor): Promise<Body> {
    const { status, body } = await this.call<Body>(request);
    if (status >= 300) throw new Error(`${request.method} ${request.url}: ${status} ${JSON.stringify(body)}`);
    return body;
  }

  async signIn(username: string, password = SEED_PASSWORD) {
    const { apiToken, customer } = await this.get<LoginUserOutput>(
      loginUserRequest({ data: { username, password } }),
    );
    return { id: customer.id, customer, apiToken: btoa(`${apiToken}:${customer.accountId}`) };
  }
}
