import { lookupRules } from "./lookupRules";

test.each([
  [{ email: " Me@Here.com " }, "FR", true],
  [{ email: "me@here.c" }, "FR", false],
  [{ email: "" }, "FR", false],
  [{ phoneNumber: "06 12 34 56 78" }, "FR", true],
  [{ phoneNumber: "06 12 34 56 78" }, "GB", false],
  [{ email: "me@here.com", bookingReference: " " }, "FR", false],
])("%j, with a phone field for %s: can be sent %s", (values, country, expected) => {
  const all = { bookingReference: "ZE1", email: "", phoneNumber: "", ...values };
  const result = lookupRules(country).safeParse(all);
  expect(result.success).toBe(expected);
  if ("email" in values && expected) expect(result.data?.email).toBe("me@here.com");
});
