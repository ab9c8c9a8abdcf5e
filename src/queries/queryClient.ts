import { MutationCache, QueryCache, QueryClient, type QueryClientConfig } from "@tanstack/react-query";

import { captureSentryError } from "@/errors/captureSentryError";

import { tryAgain } from "./tryAgain";

declare module "@tanstack/react-query" {
  interface Register {
    /** `isOfAccount`: loaded with the guest's credentials, so that signing out drops it. */
    queryMeta: { errorMessage?: string; isOfAccount?: boolean };
    mutationMeta: { errorMessage?: string };
  }
}

// A test that waits for a failure shouldn't sit through the retries.
const retries = process.env.NODE_ENV === "test" ? { retry: false, retryDelay: 0 } : { retry: tryAgain(3) };

const defaultOptions: QueryClientConfig["defaultOptions"] = {
  queries: {
    staleTime: 0,
    gcTime: 0,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    // Without network a request fails at once; nothing waits to be sent later by itself.
    networkMode: "always",
    ...retries,
  },
  mutations: { networkMode: "always" },
};

/** A failure is reported, after the last retry, only where the query or mutation says with which text. */
function report(error: unknown, errorMessage: string | undefined): void {
  if (errorMessage) captureSentryError(error, errorMessage);
}

export function createQueryClient(): QueryClient {
  return new QueryClient({
    queryCache: new QueryCache({ onError: (error, query) => report(error, query.meta?.errorMessage) }),
    mutationCache: new MutationCache({
      onError: (error, _variables, _result, mutation) => report(error, mutation.meta?.errorMessage),
    }),
    defaultOptions,
  });
}

/** The app's one cache of server data. */
export const queryClient = createQueryClient();
