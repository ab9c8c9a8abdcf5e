import type { AddonDTO } from "@/api/schemas/addons";
import type { TunnelBookingDTO } from "@/api/schemas/booking";

/** How many of each extra a booking has, by add-on id. */
export const getAddonQuantities = ({ addons }: Pick<TunnelBookingDTO, "addons">): Record<string, number> =>
  Object.fromEntries((addons ?? []).map(({ id, quantity }) => [id, quantity ?? 1]));

const MOST = 5;

/** How many of an extra can be had. A booking that has more keeps them, until the guest wants fewer. */
export const getMostUnits = ({ maxUnit }: Pick<AddonDTO, "maxUnit">): number =>
  Math.min(MOST, maxUnit || MOST);
