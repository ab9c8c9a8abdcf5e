import { cancelFurtherHotels, cancelHotelSearches } from "./cancelHotelSearches";
import { queryClient } from "./queryClient";

test.each([
  ["a refresh or further page", cancelFurtherHotels, "first", true],
  ["no first load", cancelFurtherHotels, undefined, false],
  ["any load", cancelHotelSearches, undefined, true],
])("cancels %s, and keeps what was found", async (_case, cancel, found, isCancelled) => {
  queryClient.clear();
  const queryKey = ["searchHotels", "EUR"];
  if (found) queryClient.setQueryData(queryKey, found);
  let signal: AbortSignal | undefined;
  const load = (context: { signal: AbortSignal }) => {
    signal = context.signal;
    return new Promise<string>(() => undefined);
  };
  queryClient.fetchQuery({ queryKey, queryFn: load, gcTime: Infinity }).catch(() => undefined);
  await cancel();
  expect([signal?.aborted, queryClient.getQueryData(queryKey)]).toEqual([isCancelled, found]);
  queryClient.clear();
});
