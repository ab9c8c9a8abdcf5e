/**
 * For addresses that belong to neither API: what `read` makes of the answer, or a failure after so many milliseconds.
 * The request's own signal doesn't see to that: on iPhones a body whose line has died is waited for without end.
 */
export function fetchInTime<Result>(
  address: string,
  limit: number,
  read: (answer: Response) => Result | Promise<Result>,
): Promise<Result> {
  const signal = AbortSignal.timeout(limit);
  const end = new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(new Error("No answer in time")));
  });
  return Promise.race([fetch(address, { signal }).then(read), end]);
}
