import type { UserBookings } from "@/queries";

/** "empty" only after an answer that said so. */
export type ListState = "loading" | "failed" | "empty" | "shown";

export function getListState(
  { bookings, error, isFetching }: Pick<UserBookings, "bookings" | "error" | "isFetching">,
  shownCount = bookings?.length ?? 0,
): ListState {
  if (shownCount > 0) return "shown";
  if (bookings) return "empty";
  return error && !isFetching ? "failed" : "loading";
}

/** What the whole page says: one thing, or each list its own. */
export function getPageState(future: ListState, past: ListState): "loading" | "failed" | "empty" | "lists" {
  if (future === "shown" || past === "shown") return "lists";
  if (future === "loading" || past === "loading") return "loading";
  if (future === "failed") return "failed";
  return past === "failed" ? "lists" : "empty";
}
