/**
 * The formatter of the language in use.
 *
 * Components take it from `useIntl`, so that they redraw when the language changes. Code outside components reads
 * `intlShape` at each use and never keeps what it answered.
 */
import { createContext, use } from "react";

import { createFormatter, type Formatter } from "./formatter";
import { enMessages } from "./messages/en";

let current: Formatter = createFormatter("en", enMessages);

/** Called by the localisation provider alone. */
export function setCurrentFormatter(formatter: Formatter): void {
  current = formatter;
}

export const intlShape: Formatter = {
  get locale() {
    return current.locale;
  },
  formatMessage: (message, values) => current.formatMessage(message, values),
  formatRich: (message, values) => current.formatRich(message, values),
  formatNumber: (value, options) => current.formatNumber(value, options),
  formatDate: (date, options) => current.formatDate(date, options),
  formatTime: (date, options) => current.formatTime(date, options),
};

const FormatterContext = createContext<Formatter | null>(null);

export const FormatterProvider = FormatterContext.Provider;

export function useIntl(): Formatter {
  return use(FormatterContext) ?? current;
}
