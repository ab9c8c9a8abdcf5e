/**
 * Dates and times: the forms that the APIs and vendors exchange, and how a guest reads them.
 *
 * The localisation provider sets the current date locale with the language. Functions that read the clock must not be
 * called while a component draws (the compiler keeps their first answer): pass the time in.
 */
import {
  addDays,
  addHours,
  format,
  isBefore,
  isValid,
  parseISO,
  set,
  startOfDay,
  type Locale,
  type Month,
} from "date-fns";
import { de } from "date-fns/locale/de";
import { enUS } from "date-fns/locale/en-US";
import { es } from "date-fns/locale/es";
import { fr } from "date-fns/locale/fr";
import { it } from "date-fns/locale/it";
import { ko } from "date-fns/locale/ko";
import { nl } from "date-fns/locale/nl";
import { pt } from "date-fns/locale/pt";
import { ptBR } from "date-fns/locale/pt-BR";
import { tr } from "date-fns/locale/tr";
import { zhCN } from "date-fns/locale/zh-CN";
import { zhHK } from "date-fns/locale/zh-HK";

import { isLanguageCode, type LanguageCode } from "./languages";

export const TIME_FORMAT = "HH:mm";
const DATE_FORMAT = "yyyy-MM-dd";

const SPANISH_SHORT_MONTHS = "ene. feb. mar. abr. may. jun. jul. ago. sep. oct. nov. dic.".split(" ");
const GERMAN_SHORT_MONTHS = "Jan. Feb. März Apr. Mai Juni Juli Aug. Sep. Okt. Nov. Dez.".split(" ");

const getSpanish = (): Locale => ({
  ...es,
  localize: {
    ...es.localize,
    month: (month: Month, options) =>
      options?.width === "abbreviated" ? SPANISH_SHORT_MONTHS[month]! : es.localize.month(month, options),
  },
});

interface DateHabits {
  locale: Locale;
  time?: string;
  date?: string;
  /** What stands for a pattern that this language puts in another order. */
  patterns?: Readonly<Record<string, string>>;
}

const IBERIAN_PATTERNS = { "MMMM yyyy": "MMMM 'de' yyyy", "dd MMMM yyyy": "dd 'de' MMMM 'de' yyyy" };
const CHINESE_PATTERNS = {
  "MMMM yyyy": "yyyy年M月",
  "MMM yyyy": "yyyy年M月",
  "dd MMMM yyyy": "yyyy年M月d日",
  "EEE dd MMM": "M月d日 EEE",
};
const KOREAN_PATTERNS = {
  "MMMM yyyy": "yyyy년 M월",
  "MMM yyyy": "yyyy년 M월",
  "dd MMMM yyyy": "yyyy년 M월 d일",
  "EEE dd MMM": "M월 d일 EEE",
};

/** Functions, so that a phone runs only the locale that its guest reads. */
const DATE_HABITS: Record<LanguageCode, () => DateHabits> = {
  fr: () => ({ locale: fr }),
  // Digits alone would leave open which is the month: Americans and the British read them differently.
  en: () => ({ locale: enUS, date: "d MMM yyyy" }),
  it: () => ({ locale: it }),
  de: () => ({
    locale: de,
    patterns: { "dd MMMM yyyy": "dd. MMMM yyyy", "EEE dd MMM": "EEE dd. MMM" },
  }),
  es: () => ({ locale: getSpanish(), time: "H:mm", patterns: IBERIAN_PATTERNS }),
  nl: () => ({ locale: nl, patterns: { "EEE dd MMM": "EEEEEE dd MMM" } }),
  "pt-BR": () => ({ locale: ptBR, patterns: IBERIAN_PATTERNS }),
  "pt-PT": () => ({ locale: pt, patterns: IBERIAN_PATTERNS }),
  "zh-HK": () => ({ locale: zhHK, time: "HH:mm", date: "yyyy/MM/dd", patterns: CHINESE_PATTERNS }),
  "zh-SG": () => ({ locale: zhCN, time: "HH:mm", date: "yyyy/MM/dd", patterns: CHINESE_PATTERNS }),
  "ko-KR": () => ({ locale: ko, time: "a h:mm", date: "yyyy.MM.dd.", patterns: KOREAN_PATTERNS }),
  tr: () => ({ locale: tr }),
};

const PORTUGUESE_DAYS = ["do", "2ª", "3ª", "4ª", "5ª", "6ª", "sá"];
const SHORT_DAYS: Partial<Record<LanguageCode, readonly string[]>> = {
  it: ["do", "lu", "ma", "me", "gi", "ve", "sa"],
  "pt-BR": PORTUGUESE_DAYS,
  "pt-PT": PORTUGUESE_DAYS,
};
const CALENDAR_DAYS: Partial<Record<LanguageCode, readonly string[]>> = {
  "pt-BR": ["dom", "seg", "ter", "qua", "qui", "sex", "sáb"],
  "pt-PT": ["Dom", "Seg", "Ter", "Qua", "Qui", "Sex", "Sáb"],
};

const habitsOf = (language: string | undefined) => DATE_HABITS[isLanguageCode(language) ? language : "en"]();

let current = habitsOf("en");

export function setAppDateLocale(language: string | undefined): void {
  current = habitsOf(language);
}

export const parseISODate = (text: string): Date => parseISO(text);

export const toISODate = (date: Date | string): string =>
  format(typeof date === "string" ? parseISO(date) : date, DATE_FORMAT);

/** A day of the calendar as "yyyy-MM-dd". Whatever comes from outside the app may be anything. */
export const isISODay = (value: unknown): value is string =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) && isValid(parseISO(value));

export const todayISODate = (): string => format(new Date(), DATE_FORMAT);

/** The time of day, which matters to the server only for a stay today. */
export const getUserCurrentTime = (
  { checkinDate }: { checkinDate?: string },
  now: Date,
): string | undefined => (checkinDate === toISODate(now) ? format(now, TIME_FORMAT) : undefined);

export const toISODateTimeWithOffset = (date: Date): string => format(date, "yyyy-MM-dd'T'HH:mm:ssxxx");

export const formatLocalized = (date: Date, pattern: string): string =>
  format(date, current.patterns?.[pattern] ?? pattern, { locale: current.locale });

export const formatLocalizedTime = (date: Date): string => formatLocalized(date, current.time ?? "p");

export const formatLocalizedDate = (date: Date): string => formatLocalized(date, current.date ?? "P");

export function getLocalizedMonthNames(language: string, width: "wide" | "abbreviated"): string[] {
  if (language === "de" && width === "abbreviated") return [...GERMAN_SHORT_MONTHS];
  const { localize } = habitsOf(language).locale;
  return Array.from({ length: 12 }, (_, month) => localize.month(month as Month, { width }));
}

export function getLocalizedDayNames(language: string, width: "wide" | "short"): string[] {
  const own = width === "short" && isLanguageCode(language) ? SHORT_DAYS[language] : undefined;
  if (own) return [...own];
  const { localize } = habitsOf(language).locale;
  return Array.from({ length: 7 }, (_, day) => localize.day(day as 0, { width }));
}

/** Seven names from Sunday, for the head of a calendar. */
export function getCalendarWeekdayNames(language: string): string[] {
  const own = isLanguageCode(language) ? CALENDAR_DAYS[language] : undefined;
  return own ? [...own] : getLocalizedDayNames(language, "short");
}

/**
 * The limit date of a cancellation policy, its clock time taken as UTC, to be written in UTC. The server writes the
 * hotel's clock time with an offset that isn't the hotel's, so the offset is dropped.
 */
export function parseDate(text: string): string | undefined {
  const clock = /\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}/.exec(text)?.[0];
  if (!clock) {
    console.warn("Not able to parse", text);
    return undefined;
  }
  return `${clock}Z`;
}

/** Date and time values taken as UTC, as the checkout's events want them. */
export function computeDateTime(date: string, time: string): string {
  const [year = 0, month = 1, day = 1] = date.split("-").map(Number);
  const [hour = 0, minute = 0] = time.split(":").map(Number);
  return new Date(Date.UTC(year, month - 1, day, hour, minute)).toISOString();
}

export interface TimeSlotHours {
  start: { hour: number; minute: number };
  end: { hour: number; minute: number };
}

export interface ArrivalTimeChoice {
  label: string;
  value: string;
}

/** The hours at which a guest can say to arrive, one choice an hour; the last may run past the slot's end. */
export function buildArrivalTimeChoices(slot: TimeSlotHours, day: Date = new Date()): ArrivalTimeChoice[] {
  const midnight = startOfDay(day);
  const at = ({ hour, minute }: TimeSlotHours["start"]) => set(midnight, { hours: hour, minutes: minute });
  const endsAtMidnight = slot.end.hour === 0 && slot.end.minute === 0;
  // A night's slot ends on the next day.
  const endsNextDay = endsAtMidnight || isBefore(at(slot.end), at(slot.start));
  const end = endsNextDay ? addDays(at(slot.end), 1) : at(slot.end);
  const choices: ArrivalTimeChoice[] = [];
  for (let from = at(slot.start); isBefore(from, end); from = addHours(from, 1)) {
    const value = format(from, TIME_FORMAT);
    choices.push({ label: `${value} - ${format(addHours(from, 1), TIME_FORMAT)}`, value });
  }
  return choices;
}
