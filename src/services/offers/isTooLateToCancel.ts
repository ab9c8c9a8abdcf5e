import type { RatePlanPolicyDTO } from "@/api/schemas/policies";

const HOUR_MS = 3_600_000;

interface Stay {
  /** "yyyy-MM-dd" */
  day: string | undefined;
  /** As the server writes it, "10:00 - 16:00". */
  timeslot: string;
}

/**
 * Whether a stay that is booked now under a flexible policy can't be cancelled free of charge any more, because that ends
 * some hours before it begins. `clock` is the hotel's, "yyyy-MM-ddTHH:mm". What isn't known doesn't count as over.
 */
export function isTooLateToCancel(
  { cancellationPolicy }: Pick<RatePlanPolicyDTO, "cancellationPolicy">,
  { day, timeslot }: Stay,
  clock: string | undefined,
): boolean {
  const { type, cancellationLimit: hours } = cancellationPolicy;
  if (type !== "flex-cancellation" || !hours || !day || !clock) return false;
  const [, hour = "23", minute = "59"] = /(\d{1,2}):(\d{2})/.exec(timeslot) ?? [];
  const begin = Date.parse(`${day}T${hour.padStart(2, "0")}:${minute}Z`);
  return begin - hours * HOUR_MS <= Date.parse(`${clock}Z`);
}
