import type { TunnelBookingDTO } from "@/api/schemas/booking";

/** How many of each extra a booking has, by add-on id. */
export const getAddonQuantities = ({ addons }: Pick<TunnelBookingDTO, "addons">): Record<string, number> =>
  Object.fromEntries((addons ?? []).map(({ id, quantity }) => [id, quantity ?? 1]));
