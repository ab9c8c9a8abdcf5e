import {
  buildArrivalTimeChoices,
  computeDateTime,
  formatLocalized,
  formatLocalizedDate,
  formatLocalizedTime,
  getCalendarWeekdayNames,
  getLocalizedMonthNames,
  isISODay,
  parseDate,
  setAppDateLocale,
} from "./dates";

afterEach(() => setAppDateLocale(undefined));

test.each([
  ["en", "2:05 PM", "1 May 2024"],
  ["es", "14:05", "01/05/2024"],
  ["zh-HK", "14:05", "2024/05/01"],
  ["ko-KR", "오후 2:05", "2024.05.01."],
  ["de", "14:05", "01.05.2024"],
  ["xx", "2:05 PM", "1 May 2024"],
])("writes times and dates the way of %s", (language, time, date) => {
  setAppDateLocale(language);
  const moment = new Date(2024, 4, 1, 14, 5);
  expect([formatLocalizedTime(moment), formatLocalizedDate(moment)]).toEqual([time, date]);
});

test.each([
  ["fr", "mai 2024", "mai 2024", "01 mai 2024", "mer. 01 mai"],
  ["de", "Mai 2024", "Mai 2024", "01. Mai 2024", "Mi. 01. Mai"],
  ["es", "mayo de 2024", "may. 2024", "01 de mayo de 2024", "mié 01 may."],
  ["pt-PT", "maio de 2024", "mai 2024", "01 de maio de 2024", "qua 01 mai"],
  ["nl", "mei 2024", "mei 2024", "01 mei 2024", "wo 01 mei"],
  ["zh-SG", "2024年5月", "2024年5月", "2024年5月1日", "5月1日 周三"],
  ["ko-KR", "2024년 5월", "2024년 5월", "2024년 5월 1일", "5월 1일 수"],
])("puts days, months and years in the order of %s", (language, ...written) => {
  setAppDateLocale(language);
  const day = new Date(2024, 4, 1);
  const patterns = ["MMMM yyyy", "MMM yyyy", "dd MMMM yyyy", "EEE dd MMM"];
  expect(patterns.map((pattern) => formatLocalized(day, pattern))).toEqual(written);
});

test("has its own names where the locale's are unusual", () => {
  expect(getLocalizedMonthNames("es", "abbreviated")[0]).toBe("ene.");
  expect(getLocalizedMonthNames("de", "abbreviated")[2]).toBe("März");
  expect(getCalendarWeekdayNames("pt-BR")[6]).toBe("sáb");
  expect(getCalendarWeekdayNames("it")[6]).toBe("sa");
});

test("knows a day of the calendar from anything else that a link may name so", () => {
  const named = [
    "2028-02-29",
    "2027-02-29",
    "2027-13-01",
    "99999-01-01",
    "2027-1-1",
    "",
    "tomorrow",
    ["2027-01-01"],
  ];
  expect(named.filter(isISODay)).toEqual(["2028-02-29"]);
});

test("keeps the clock time of a limit date, whatever its offset", () => {
  expect(parseDate("2024-05-01T12:00:00+09:00")).toBe("2024-05-01T12:00:00Z");
  const warning = jest.spyOn(console, "warn").mockImplementation();
  expect(parseDate("tomorrow")).toBeUndefined();
  expect(warning).toHaveBeenCalledTimes(1);
  warning.mockRestore();
});

test("takes checkout times as UTC", () => {
  expect(computeDateTime("2024-05-01", "9:0")).toBe("2024-05-01T09:00:00.000Z");
});

test.each([
  [
    [10, 0, 14, 0],
    ["10:00 - 11:00", "11:00 - 12:00", "12:00 - 13:00", "13:00 - 14:00"],
  ],
  [
    [10, 30, 12, 0],
    ["10:30 - 11:30", "11:30 - 12:30"],
  ],
  [
    [22, 0, 0, 0],
    ["22:00 - 23:00", "23:00 - 00:00"],
  ],
  [
    [22, 30, 1, 0],
    ["22:30 - 23:30", "23:30 - 00:30", "00:30 - 01:30"],
  ],
])("offers the arrival hours of %j", ([h1, m1, h2, m2], labels) => {
  const slot = { start: { hour: h1!, minute: m1! }, end: { hour: h2!, minute: m2! } };
  expect(buildArrivalTimeChoices(slot, new Date(2024, 4, 1)).map((choice) => choice.label)).toEqual(labels);
});
