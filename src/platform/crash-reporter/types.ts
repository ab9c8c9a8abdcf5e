import type { ComponentType } from "react";

export type CrashLevel = "fatal" | "error" | "warning" | "log" | "info" | "debug";

/** A report on its way out, as the filter sees it; it may change every field. */
export interface CrashEvent {
  message?: string;
  level?: CrashLevel;
  tags?: Record<string, string | number | boolean | null | undefined>;
  request?: { url?: string; method?: string };
  contexts?: Record<string, Record<string, unknown> | undefined>;
  fingerprint?: string[];
  exception?: { values?: { type?: string; value?: string }[] };
  extra?: Record<string, unknown>;
  breadcrumbs?: Breadcrumb[];
}

export interface CrashEventHint {
  /** The thrown value behind the report. */
  originalException?: unknown;
}

export interface Breadcrumb {
  type?: string;
  category?: string;
  level?: CrashLevel;
  message?: string;
  data?: Record<string, unknown>;
}

export interface CrashDetails {
  tags?: Record<string, string>;
  /** Reports with the same one form one issue. */
  fingerprint?: string[];
  extra?: Record<string, unknown>;
}

export interface CrashReporterOptions {
  environment: string;
  /** Reports whose message contains one of these texts (or matches a pattern) are never sent. */
  ignoreErrors: (string | RegExp)[];
  /** Gives the report to send, or null to drop it. */
  beforeSend: (event: CrashEvent, hint: CrashEventHint) => CrashEvent | null;
  /** Cleans every breadcrumb, the kit's own ones too, before it joins the trail. */
  beforeBreadcrumb: (breadcrumb: Breadcrumb) => Breadcrumb;
}

export interface CrashReporter {
  /** Takes its address from the build's settings; without one nothing is ever sent. */
  start(options: CrashReporterOptions): void;
  captureException(error: unknown, details?: CrashDetails & { level?: CrashLevel }): void;
  captureMessage(message: string, level?: CrashLevel, details?: CrashDetails): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  /** Wraps the app's root component, so that a crash while drawing is reported. */
  wrapRoot<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>;
}
