import { z } from "zod";

/** What an account's address looks like at least. It is sent as typed. */
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;

export const loginSchema = z.object({
  username: z.string().min(1, "common.field.required").regex(EMAIL, "common.form.error.email.invalid"),
  password: z.string().min(1, "common.field.required"),
});

export type LoginValues = z.infer<typeof loginSchema>;
