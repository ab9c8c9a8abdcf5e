import type { FastifyRequest } from "fastify";
import { z } from "zod";

import { Refusal } from "./refusal";

/** The request's body in the expected form; anything else is refused with the list of what is wrong. */
export function readBody<Schema extends z.ZodType>(request: FastifyRequest, schema: Schema): z.infer<Schema> {
  const result = schema.safeParse(request.body ?? {});
  if (result.success) return result.data;
  const violations = result.error.issues.map((issue) => ({
    propertyPath: issue.path.join("."),
    message: issue.message,
  }));
  throw new Refusal(400, {
    detail: violations.map(({ propertyPath, message }) => `${propertyPath}: ${message}`).join("\n"),
    violations,
  });
}
