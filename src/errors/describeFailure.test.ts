import { describeBookingFailure, describeFailure } from "./describeFailure";

const failure = (response?: { status: number; data?: unknown }) =>
  Object.assign(new Error("failed"), { isAxiosError: true, response });

const GENERAL = "An error has occurred";
const NO_NETWORK = "Unable to connect to the Internet. Check your connection and try again";
const own = { refused: "common.login.error" };
const coded = failure({ status: 409, data: { errors: [{ code: 13004 }], detail: "error.booking.expired" } });

test.each([
  ["no answer", failure(), NO_NETWORK],
  ["a refusal", failure({ status: 401 }), "Invalid email and/or password"],
  ["a gateway's error", failure({ status: 502 }), undefined],
  ["no request at all", new Error("boom"), undefined],
])("%s", (_name, error, text) => {
  expect(describeFailure(error, own)).toEqual({ title: GENERAL, text, brief: text ?? GENERAL });
  expect(describeBookingFailure(error, own)).toEqual(describeFailure(error, own));
});

test("a booking's code says all there is to say", () => {
  const title = "A reservation is not possible for this date. Please choose another date.";
  expect(describeBookingFailure(coded, own)).toEqual({ title, brief: title });
  expect(describeFailure(coded).title).toBe(GENERAL);
});
