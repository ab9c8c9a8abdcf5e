import type { RequestContext } from "../context";

/** What an answer depends on besides its question: language, currency and clock. */
export type AnswerContext = RequestContext;
