import { z } from "zod";

import { isInitialOnly, newPasswordRule, signupRules } from "./accountRules";

const form = (country = "FR") => z.object({ ...signupRules(country), password: newPasswordRule });
const guest = {
  firstname: " Jean-Rémi ",
  lastname: "O'Neil Нович",
  email: " Noor@Mail.Example ",
  phoneNumber: "06 12 34 56 78",
  password: "Daytime1",
};

test("names and address are sent without the blanks around them, the address in lower case", () => {
  expect(form().parse(guest)).toEqual({ ...guest, firstname: "Jean-Rémi", email: "noor@mail.example" });
});

test.each([
  [{ email: "" }, "common.form.error.email.invalid"],
  [{ email: "noor@mail.e" }, "common.form.error.email.invalid"],
  [{ firstname: "   " }, "common.form.error.firstname.invalid"],
  [{ firstname: "Jean2" }, "common.form.error.firstname.invalid"],
  [{ lastname: "Dr. No" }, "common.form.error.lastname.invalid"],
  [{ lastname: "a_b" }, "common.form.error.lastname.invalid"],
  [{ phoneNumber: "06 12" }, "common.phonenumber.invalid"],
  [{ password: "" }, "common.field.required"],
  [{ password: "Dayti1" }, "common.form.register.password.rules.message"],
  [{ password: "Daytimes" }, "common.form.register.password.rules.message"],
  [{ password: "daytime1" }, "common.form.register.password.rules.message"],
])("%j: %s", (wrong, message) => {
  expect(form().safeParse({ ...guest, ...wrong }).error?.issues[0]?.message).toBe(message);
});

test("a number counts for the chosen country", () => {
  expect(form("US").safeParse(guest).success).toBe(false);
});

test.each([
  ["J", "", true],
  ["Jeanne", "D", true],
  ["Jeanne", "Do", false],
  ["J", "D0e", false],
  [" ", "Doe", false],
  ["민준", "김", false],
  ["小明", "王", false],
  ["Нина", "Я", true],
])("the names %j and %j are initials: %s", (firstname, lastname, isInitial) => {
  expect(isInitialOnly(firstname, lastname)).toBe(isInitial);
});
