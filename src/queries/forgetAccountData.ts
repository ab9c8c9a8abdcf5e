import { queryClient } from "./queryClient";

/** Part of signing out: nothing that only the account could read stays behind for the next guest. */
export function forgetAccountData(): void {
  queryClient.removeQueries({ predicate: ({ meta }) => meta?.isOfAccount === true });
}
