/** Refusals in the form that both APIs use; throw one anywhere in a handler. */
import type { ApiErrorBody } from "@/api/schemas/apiError";

export class Refusal extends Error {
  constructor(
    readonly status: number,
    /** Undefined: the answer has no body at all, as for a refused token. */
    readonly body: ApiErrorBody | undefined,
  ) {
    super(body?.detail ?? body?.message ?? body?.errors?.[0]?.slug ?? `refused with ${status}`);
  }
}

export const notFound = (detail: string) => new Refusal(404, { detail });
export const invalid = (detail: string) => new Refusal(400, { detail });
