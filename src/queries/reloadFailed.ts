import { queryClient } from "./queryClient";

/** Loads anew all that the open screens lack: what failed for one reason mostly failed together. */
export const reloadFailed = (): Promise<void> =>
  queryClient.refetchQueries({ type: "active", predicate: ({ state }) => state.status === "error" });
