import { loadList, type RequestDescriptor } from "../operation";
import type { AddonListItemDTO } from "../schemas/bookings";

export const getAddonListRequest = (): RequestDescriptor => ({ method: "get", url: "/addons/list" });

/** The catalogue of add-on categories that the search filters offer. */
export const getAddonList = () => loadList<AddonListItemDTO[]>(getAddonListRequest());
