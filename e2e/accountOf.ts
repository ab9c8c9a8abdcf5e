import type { LoginUserOutput } from "@/api/schemas/users";

import { SEED_PASSWORD } from "../backend/seed";

import type { Journey } from "./journey";

/** The account as the server holds it, with credentials of another phone's own. */
export async function accountOf({ address }: Journey, email: string) {
  const answer = await fetch(`${address}/website/login`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ username: email, password: SEED_PASSWORD }),
  });
  const { apiToken, customer } = (await answer.json()) as LoginUserOutput;
  return { ...customer, apiToken: btoa(`${apiToken}:${customer.accountId}`) };
}
