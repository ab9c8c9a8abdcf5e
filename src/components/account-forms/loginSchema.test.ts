import { loginSchema } from "./loginSchema";

test.each([
  ["camille@zelmor.example", "x", undefined],
  ["o'neil+day&night@mail.zelmor.example", "x", undefined],
  ["", "x", "common.field.required"],
  ["camille@zelmor", "x", "common.form.error.email.invalid"],
  ["camille@zelmor.example ", "x", undefined],
  [" camille@zelmor.example", "x", "common.form.error.email.invalid"],
  ["camille@zelmor.example", "", "common.field.required"],
])("%j with the password %j: %s", (username, password, message) => {
  expect(loginSchema.safeParse({ username, password }).error?.issues[0]?.message).toBe(message);
});
