import { intlShape } from "@/i18n/intl";

import { getFailureKind, type FailureKind } from "./getFailureKind";
import { getZelmorErrorCode } from "./getZelmorErrorCode";

/** Finished texts. */
export interface FailureDescription {
  /** That something failed or, where the server says it in a sentence, what. */
  title: string;
  /** Why, or what to do about it. */
  text?: string;
  /** For places with room for one of the two: the one that says more. */
  brief: string;
}

/** What only the asking place knows to say, by the kind of failure: message ids or finished texts. */
export type OwnTexts = Partial<Record<FailureKind, string>>;

/** What a guest is told of a failure. The asking place decides where it stands. */
export function describeFailure(error: unknown, own: OwnTexts = {}): FailureDescription {
  const id = { offline: "common.network.error.message", ...own }[getFailureKind(error)];
  const title = say("common.message.error.occurred");
  const text = id ? say(id) : undefined;
  return { title, text, brief: text ?? title };
}

/** The same for the steps to a booking, which the server refuses with codes: the text of a code says it all. */
export function describeBookingFailure(error: unknown, own?: OwnTexts): FailureDescription {
  const refusal = getZelmorErrorCode(error);
  if (!refusal) return describeFailure(error, own);
  const title = say(refusal.message);
  return { title, brief: title };
}

/** Some translations end with a space. */
const say = (id: string): string => intlShape.formatMessage({ id }).trim();
