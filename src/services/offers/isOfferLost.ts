import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { getErrorDetail } from "@/errors/httpFailures";
import type { MessageId } from "@/i18n/messages/en";

import { isSoldOut } from "./isSoldOut";

const LOST: readonly (MessageId | undefined)[] = [
  "errors.tunnel.availability_changed",
  "errors.tunnel.date_restriction",
  "errors.tunnel.provider_unavailability",
  "errors.tunnel.rate_plan_issue",
];

const LOST_DETAILS: readonly (string | undefined)[] = [
  "error.booking.no.availability.found",
  "error.booking.unavailableRoom",
] satisfies MessageId[];

/** A step to a booking was refused since nobody can have its offer for that day any more. */
export const isOfferLost = (error: unknown): boolean =>
  isSoldOut(error) ||
  LOST.includes(getZelmorErrorCode(error)?.message) ||
  LOST_DETAILS.includes(getErrorDetail(error));
