import { act, fireEvent, render, screen } from "@testing-library/react";

import { GuestSettingsProvider } from "@/design-system/guestSettings";
import { createFormatter } from "@/i18n/formatter";
import { FormatterProvider } from "@/i18n/intl";
import { enMessages } from "@/i18n/messages/en";

import { CalendarPicker } from "./CalendarPicker";
import { MonthCalendarList } from "./MonthCalendarList";
import { getMonths, getWeeks } from "./monthGrid";

const DAY = "MAP_SEARCH_DATE_CALENDAR_DAY_";

// Friday.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 3, 12) }));
afterEach(() => jest.useRealTimers());

test("a month fills whole weeks from the market's first weekday", () => {
  expect(getWeeks("2024-05-01", 1)[0]).toEqual([
    undefined,
    undefined,
    "2024-05-01",
    "2024-05-02",
    "2024-05-03",
    "2024-05-04",
    "2024-05-05",
  ]);
  expect(getWeeks("2024-05-01", 0)[0]?.indexOf("2024-05-01")).toBe(3);
  expect(getWeeks("2026-02-01", 0)).toHaveLength(4);
  expect(getWeeks("2024-09-01", 1).at(-1)?.[0]).toBe("2024-09-30");
  expect(getMonths("2024-08-31")).toEqual([
    "2024-08-01",
    "2024-09-01",
    "2024-10-01",
    "2024-11-01",
    "2024-12-01",
    "2025-01-01",
    "2025-02-01",
  ]);
});

test.each([
  [1, "fr", "lu"],
  [0, "en", "Su"],
  [0, "pt-PT", "dom"],
] as const)("from weekday %i on, the calendar in %s starts with %s", (firstWeekday, language, first) => {
  render(
    <GuestSettingsProvider value={{ language, currency: "EUR", firstWeekday }}>
      <MonthCalendarList lang={language} minDate="2024-05-03" maxDate="2026-05-03" onChangeDate={jest.fn()} />
    </GuestSettingsProvider>,
  );
  const names = screen.getAllByText(/^\p{L}{2,3}$/u).map((element) => element.textContent);
  expect(names[0]).toBe(first);
});

test("only an open day from today on can be chosen", () => {
  const onChangeDate = jest.fn();
  render(
    <MonthCalendarList
      lang="en"
      selectedDate="2024-05-08"
      minDate="2024-05-03"
      maxDate="2024-05-20"
      enabledDates={["2024-05-01", "2024-05-03", "2024-05-07", "2024-05-21"]}
      onChangeDate={onChangeDate}
    />,
  );
  const days = ["2024-05-01", "2024-05-03", "2024-05-06", "2024-05-07", "2024-05-08", "2024-05-21"];
  for (const day of days) fireEvent.click(screen.getByTestId(DAY + day));
  expect(onChangeDate.mock.calls).toEqual([["2024-05-03"], ["2024-05-07"]]);
});

test.each([
  ["en", "en-GB", "31 may"],
  ["de", "de", "31. Mai"],
  ["tr", "tr", "31 May"],
  ["pt-PT", "pt-PT", "31 de mai"],
])("the chosen day in %s", (language, locale, day) => {
  render(
    <GuestSettingsProvider value={{ language, currency: "EUR", firstWeekday: 1 }}>
      <FormatterProvider value={createFormatter(locale, enMessages)}>
        <CalendarPicker currentDate="2024-05-31" onChangeDate={jest.fn()} openCalendarSlider={jest.fn()} />
      </FormatterProvider>
    </GuestSettingsProvider>,
  );
  screen.getByText(day);
});

test.each([
  ["2024-05-31", [1, 1, 1], "2024-06-03"],
  ["2024-05-31", [1, 1, -1], "2024-06-01"],
  ["2024-06-14", [1, 1, 1], "2024-06-15"],
  ["2024-05-04", [-1, -1, -1], "2024-05-03"],
  ["2024-05-31", [1, -1], undefined],
])("quick presses from %s by %j days report where they end, once", (currentDate, steps, day) => {
  const onChangeDate = jest.fn();
  render(
    <CalendarPicker
      currentDate={currentDate}
      availableDates={["2024-05-30", "2024-06-15"]}
      onChangeDate={onChangeDate}
      openCalendarSlider={jest.fn()}
    />,
  );
  const [previous, , next] = screen.getAllByRole("button");
  for (const step of steps) {
    fireEvent.click(step < 0 ? previous! : next!);
    act(() => jest.advanceTimersByTime(60));
  }
  expect(onChangeDate).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(140));
  expect(onChangeDate.mock.calls).toEqual(day ? [[day, true]] : []);
});

test.each([
  { currentDate: "2024-05-03", blocked: [true, false] },
  { currentDate: "2024-05-02", blocked: [false, false] },
  { currentDate: "2024-06-15", blocked: [false, true] },
  { currentDate: undefined, blocked: [false, false] },
])("the arrows end at today and at the last open day ($currentDate)", ({ currentDate, blocked }) => {
  const onChangeDate = jest.fn();
  render(
    <CalendarPicker
      currentDate={currentDate}
      availableDates={["2024-05-04", "2024-06-15"]}
      onChangeDate={onChangeDate}
      openCalendarSlider={jest.fn()}
    />,
  );
  const [previous, , next] = screen.getAllByRole("button");
  expect([previous, next].map((button) => button?.getAttribute("aria-disabled") === "true")).toEqual(blocked);
  if (currentDate) return;
  fireEvent.click(next!);
  act(() => jest.advanceTimersByTime(500));
  expect(onChangeDate).not.toHaveBeenCalled();
});
