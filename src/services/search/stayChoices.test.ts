import { createFormatter } from "@/i18n/formatter";

import { getHourEntries } from "./stayChoices";

/** A script engine that reckons with another offset than `Intl`, as phones do for days long past. */
function shiftClock(hours: number) {
  const { setHours } = Date.prototype;
  jest.spyOn(Date.prototype, "setHours").mockImplementation(function (this: Date, hour, ...rest) {
    return setHours.call(this, hour + hours, ...rest);
  });
}

test.each([
  ["en-GB", "en", "12 pm", "3 pm"],
  ["en-US", "en", "12 PM", "3 PM"],
  ["fr", "fr", "12:00", "15:00"],
])("in %s the hours to filter by are those of the search", (locale, language, noon, three) => {
  shiftClock(-1);
  const labels = new Map(
    getHourEntries(createFormatter(locale, {}), language).map(({ value, label }) => [value, label]),
  );
  expect([labels.get("12pm"), labels.get("3pm")].map((label) => label?.replace(/\s/g, " "))).toEqual([
    noon,
    three,
  ]);
});
