import { isHttpFailure } from "@/api/clients";

/**
 * So many tries after the first, as a query's `retry`. One that got no answer in all its time is the last: on a dead line
 * each further one would keep the guest waiting as long again.
 */
export const tryAgain =
  (times: number) =>
  (failures: number, error: unknown): boolean =>
    failures < times && !(isHttpFailure(error) && error.isOverdue);
