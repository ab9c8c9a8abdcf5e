import { z } from "zod";

import { NAME } from "@/components/account-forms/accountRules";

const MISSING = "tunnel.ecard.vday.field.error";

const name = (invalid: string) => z.string().trim().min(1, MISSING).regex(NAME, invalid);

/** Who writes to whom. The messages are ids. */
export const ecardSchema = z.object({
  message: z.string(),
  firstnameReceiver: name("common.form.error.firstname.invalid"),
  lastnameReceiver: name("common.form.error.lastname.invalid"),
  emailReceiver: z.string().trim().min(1, MISSING).regex(z.regexes.email, "common.form.error.email.invalid"),
  nameSender: name("common.form.error.firstname.invalid"),
});

export type EcardValues = z.infer<typeof ecardSchema>;
