import { useState } from "react";

/** A query's latest error, kept while the guest tries again: the message stays where it is. */
export function useLastFailure(error: unknown): unknown {
  const [failure, setFailure] = useState<unknown>();
  if (error && error !== failure) setFailure(error);
  return failure;
}
