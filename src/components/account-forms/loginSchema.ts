import { z } from "zod";

import { EMAIL } from "./accountRules";

/** The address is sent as typed, without the blank that keyboards put behind their suggestions. */
export const loginSchema = z.object({
  username: z
    .string()
    .overwrite((address) => address.trimEnd())
    .min(1, "common.field.required")
    .regex(EMAIL, "common.form.error.email.invalid"),
  password: z.string().min(1, "common.field.required"),
});

export type LoginValues = z.infer<typeof loginSchema>;
