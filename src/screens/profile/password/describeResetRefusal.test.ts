import { describeResetRefusal } from "./describeResetRefusal";

const USED_BEFORE = "You have used this password before.";
const RULES =
  "The password must contain at least 8 characters, 1 uppercase letter, 1 lowercase letter, 1 number";
const DEAD_LINK = "This link is no longer valid. Request a new email to change your password.";
const SERVED =
  "This link has already been used or has expired. Try to log in with your new password, or request a new email.";

test.each([
  [400, { detail: USED_BEFORE }, [USED_BEFORE], [SERVED, USED_BEFORE]],
  [422, { message: USED_BEFORE }, [USED_BEFORE], [SERVED, USED_BEFORE]],
  [400, { detail: "password: too short", violations: [{}] }, [RULES], [RULES]],
  [400, { detail: "api.reset_password.refused" }, [DEAD_LINK], [SERVED]],
  [404, { detail: "Not Found" }, [DEAD_LINK], [SERVED]],
  [400, null, [DEAD_LINK], [SERVED]],
])("a new password answered with %i and %j", (status, data, texts, textsAfterLostAnswer) => {
  const failure = Object.assign(new Error("refused"), { isAxiosError: true, response: { status, data } });
  const describe = (mayHaveServed: boolean) => {
    const { title, message } = describeResetRefusal(failure, mayHaveServed);
    return message ? [title, message] : [title];
  };
  expect([describe(false), describe(true)]).toEqual([texts, textsAfterLostAnswer]);
});
