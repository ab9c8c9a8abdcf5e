import { getRefusalText } from "./serverTexts";

test.each([
  [
    "error.booking.unavailableRoom",
    "Spa $& Suite",
    "Sorry, the offer Spa $& Suite is unavailable at this date.",
  ],
  ["error.booking.unavailableRoom", undefined, "Sorry, the offer is unavailable at this date."],
  [
    "error.booking.blacklistedCustomerException.description_2.0",
    undefined,
    "In order to make a new booking, please contact our Customer Success team.",
  ],
  ["error.booking.made.up", undefined, "An error has occurred"],
  ["SQLSTATE[42S02]: table not found", undefined, "An error has occurred"],
  ["toString", undefined, "An error has occurred"],
  [{ odd: true }, undefined, "An error has occurred"],
  [undefined, undefined, "An error has occurred"],
])("the detail %j reads as a text", (detail, offerName, text) => {
  expect(getRefusalText(detail, offerName)).toBe(text);
});
