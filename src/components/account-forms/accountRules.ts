/** What an account's fields must hold: one set of rules for registration, checkout and profile. The messages are ids. */
import { z } from "zod";

import { validatePhoneNumber } from "@/design-system/inputs/phoneNumbers";

/** What an address looks like at least. */
export const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;

/** Letters of any script, blanks, hyphens and apostrophes are fine. */
export const NAME = /^[^0-9!@#$%^&*()+=.?;,:§/_\\<>{}[\]°|]+$/;

export const emailRule = z.string().trim().toLowerCase().regex(EMAIL, "common.form.error.email.invalid");

const PASSWORD_RULES = "common.form.register.password.rules.message";

/** For a password that is being chosen; one that exists is whatever it is. */
export const newPasswordRule = z
  .string()
  .min(1, "common.field.required")
  .min(8, PASSWORD_RULES)
  .regex(/^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])/s, PASSWORD_RULES);

export const nameRules = {
  firstname: z.string().trim().regex(NAME, "common.form.error.firstname.invalid"),
  lastname: z.string().trim().regex(NAME, "common.form.error.lastname.invalid"),
};

/** For the country chosen in the phone field. */
export const phoneNumberRule = (country: string) =>
  z.string().refine((number) => validatePhoneNumber(number, country), "common.phonenumber.invalid");

/** The fields of `SignupBaseForm`, for the country chosen in its phone field. */
export const signupRules = (country: string) => ({
  ...nameRules,
  email: emailRule,
  phoneNumber: phoneNumberRule(country),
});

export interface SignupValues {
  firstname: string;
  lastname: string;
  email: string;
  /** As the phone field groups it. */
  phoneNumber: string;
}

export const NO_SIGNUP_VALUES: SignupValues = { firstname: "", lastname: "", email: "", phoneNumber: "" };

const isName = (name: string) => NAME.test(name.trim());

/** A single letter, of a script with capitals: the surnames 김 and 王 are whole. */
const isInitial = (name: string) => name.length === 1 && name.toLowerCase() !== name.toUpperCase();

/** Somebody typed an initial: hotels ask for the names of the identity card. A field that shows a mistake comes first. */
export const isInitialOnly = (firstname: string, lastname: string): boolean =>
  [firstname, lastname].some(isInitial) && [firstname, lastname].every((name) => name === "" || isName(name));
