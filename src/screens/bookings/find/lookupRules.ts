import { z } from "zod";

import { EMAIL } from "@/components/account-forms/accountRules";
import { validatePhoneNumber } from "@/design-system/inputs/phoneNumbers";

/** A reference, and one of the two that show whose booking it is. `country` is the phone field's. */
export const lookupRules = (country: string) =>
  z
    .object({
      bookingReference: z.string().trim().min(1, "common.field.required"),
      email: z
        .string()
        .trim()
        .toLowerCase()
        .refine((email) => !email || EMAIL.test(email), "common.form.error.email.invalid"),
      phoneNumber: z
        .string()
        .refine((number) => !number || validatePhoneNumber(number, country), "common.phonenumber.invalid"),
    })
    .refine(({ email, phoneNumber }) => email || phoneNumber, {
      path: ["phoneNumber"],
      message: "common.field.required",
    });

export type LookupValues = z.infer<ReturnType<typeof lookupRules>>;
