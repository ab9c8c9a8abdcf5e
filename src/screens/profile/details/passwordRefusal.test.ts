import { describePasswordFailure } from "./passwordRefusal";

const RULES =
  "The password must contain at least 8 characters, 1 uppercase letter, 1 lowercase letter, 1 number";
const GENERAL = "An error has occurred";

test.each([
  [400, { message: "The old password is wrong." }, "The old password is wrong."],
  [400, undefined, RULES],
  [422, { detail: "newPassword: needs a digit" }, RULES],
  [400, { detail: "phoneNumber: not valid" }, GENERAL],
  [403, { detail: "Access denied" }, GENERAL],
  [429, { message: "Too many requests" }, GENERAL],
  [500, { message: "Internal error" }, GENERAL],
])("a password answered with %i and %j", (status, data, text) => {
  const failure = Object.assign(new Error("failed"), { isAxiosError: true, response: { status, data } });
  expect(describePasswordFailure(failure)).toBe(text);
});
