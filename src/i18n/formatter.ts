/**
 * Turns a message id into words: one formatter for each language, strict and never throwing.
 *
 * Whatever can't be formatted (an unknown id, a missing argument, a broken text) gives the id, so that a fault is
 * seen in development and never stops a screen. Callers may also hand over a finished text: no catalogue holds it as
 * an id, so it comes back unchanged.
 */
import { IntlMessageFormat } from "intl-messageformat";
import { createElement, Fragment, type ReactNode } from "react";

import { cached } from "./cached";
import { pluralRules } from "./pluralRules";
import { roundAsShown } from "./roundAsShown";

export type MessageArguments = Record<string, string | number | null | undefined>;
export type RichArguments = Record<
  string,
  string | number | null | undefined | ((content: ReactNode[]) => ReactNode)
>;

export interface Formatter {
  readonly locale: string;
  /** A finished text. */
  formatMessage(message: { id: string }, values?: MessageArguments): string;
  /** For messages with tags: `values` holds a renderer for each; the pieces flow inline in the caller's text. */
  formatRich(message: { id: string }, values: RichArguments): ReactNode;
  formatNumber(value: number, options?: Intl.NumberFormatOptions): string;
  formatDate(date: Date | number | string, options?: Intl.DateTimeFormatOptions): string;
  formatTime(date: Date | number | string, options?: Intl.DateTimeFormatOptions): string;
}

export function createFormatter(locale: string, catalogue: Readonly<Record<string, string>>): Formatter {
  const parsed = new Map<string, IntlMessageFormat>();
  const numberFormats = new Map<string, Intl.NumberFormat>();
  const dateFormats = new Map<string, Intl.DateTimeFormat>();
  let plurals: Intl.PluralRules | undefined;

  /** Chinese and Korean dates have no leading zeros beside a month's name: "1月4日". */
  const isPadded = ({ day, month }: Intl.DateTimeFormatOptions = {}) =>
    /^(zh|ko)/.test(locale) && day === "2-digit" && (month === "long" || month === "short");

  const numberFormat = (options?: Intl.NumberFormatOptions) =>
    cached(numberFormats, JSON.stringify(options), () => new Intl.NumberFormat(locale, options));

  function format(id: string, values: RichArguments | undefined): unknown {
    const text = Object.hasOwn(catalogue, id) ? catalogue[id] : undefined;
    if (!text) return id;
    try {
      const message = cached(
        parsed,
        id,
        () =>
          new IntlMessageFormat(keepMarksBesideWords(text), locale, undefined, {
            formatters: {
              getNumberFormat: (_locales, options) => numberFormat(options as Intl.NumberFormatOptions),
              getDateTimeFormat: (_locales, options) => new Intl.DateTimeFormat(locale, options),
              getPluralRules: () => (plurals ??= pluralRules(locale)),
            },
          }),
      );
      return message.format(values);
    } catch {
      return id;
    }
  }

  function formatDate(date: Date | number | string, options?: Intl.DateTimeFormatOptions): string {
    const moment = new Date(date);
    if (Number.isNaN(moment.getTime())) return String(date);
    return cached(
      dateFormats,
      JSON.stringify(options),
      () => new Intl.DateTimeFormat(locale, isPadded(options) ? { ...options, day: "numeric" } : options),
    ).format(moment);
  }

  return {
    locale,
    formatMessage({ id }, values) {
      const result = format(id, values);
      return typeof result === "string" ? result : id;
    },
    formatRich({ id }, values) {
      const pieces = format(id, values) as ReactNode;
      return Array.isArray(pieces) ? createElement(Fragment, null, ...pieces) : pieces;
    },
    formatNumber: (value, options) => numberFormat(options).format(roundAsShown(value, options)),
    formatDate,
    formatTime: (date, options = { hour: "numeric", minute: "numeric" }) => formatDate(date, options),
  };
}

/** For a tag in `formatRich`: leaves its words alone. With all tags like that, the result is a plain text. */
export const asWords = (content: ReactNode[]): string => content.join("");

/** No line begins with the mark that ends a sentence: French and some English texts put a space before it. */
const keepMarksBesideWords = (text: string): string => text.replace(/ (?=[?!;»]|:(?!:))/g, "\u00a0");
