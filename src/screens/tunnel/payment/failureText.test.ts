import { getFailureText } from "./failureText";

test.each([
  [402, "Your card has insufficient funds.", /^The card has been declined/],
  [402, "errors.tunnel.payment_issue", /^A problem occurred with your payment/],
  [409, "Try again.", /^An error occurred while processing/],
])("a payment that the server refuses with %i and “%s”", (status, message, text) => {
  const failure = Object.assign(new Error(), { isAxiosError: true, response: { status, data: { message } } });
  expect(getFailureText(failure)).toMatch(text);
});
