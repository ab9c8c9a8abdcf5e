import { z } from "zod";

/** The error body of both APIs. Answers aren't checked: read every member as if it might be of another type. */
export const ApiErrorBodySchema = z.object({
  /** A message id or a server's message. */
  detail: z.string().optional(),
  message: z.string().optional(),
  /** What was wrong with a submitted form. */
  violations: z.array(z.unknown()).optional(),
  /** Business errors, of which the first counts. */
  errors: z
    .array(
      z.object({
        code: z.union([z.number(), z.string()]).optional(),
        slug: z.string().optional(),
        message: z.string().optional(),
      }),
    )
    .optional(),
});
export type ApiErrorBody = z.infer<typeof ApiErrorBodySchema>;
