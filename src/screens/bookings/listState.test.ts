import { getListState, getPageState } from "./listState";

test.each([
  ["the first answer is awaited", { bookings: undefined, error: null, isFetching: true }, "loading"],
  ["the first load failed", { bookings: undefined, error: new Error(), isFetching: false }, "failed"],
  ["it is tried again", { bookings: undefined, error: new Error(), isFetching: true }, "loading"],
  ["the answer was empty", { bookings: [], error: null, isFetching: false }, "empty"],
  ["a renewal of an empty list failed", { bookings: [], error: new Error(), isFetching: false }, "empty"],
])("a list while %s", (_, list, expected) => {
  expect(getListState(list)).toBe(expected);
});

test.each([
  ["shown", "loading", "lists"],
  ["failed", "shown", "lists"],
  ["empty", "loading", "loading"],
  ["failed", "empty", "failed"],
  ["failed", "failed", "failed"],
  ["empty", "failed", "lists"],
  ["empty", "empty", "empty"],
] as const)("stays ahead %s, history %s: the page says %s", (future, past, expected) => {
  expect(getPageState(future, past)).toBe(expected);
});
